import type { Device } from "./device";

export interface GateCommand {
  cmd: "open" | "half-open" | "close" | "stop" | "autolearn";
  src: "remote" | "server_mobile";
  /** Seconds since 1970. */
  time: number;
}

const LENGTH = 20;

/** The cloud hands a gate's history out twice: with its record, and as a status that tells of each new command. */
export function remember(device: Device, ...commands: GateCommand[]): void {
  const earlier: GateCommand[] = JSON.parse(device.get("__json_commands_history") ?? "[]");
  const history = [...commands, ...earlier].sort((a, b) => b.time - a.time).slice(0, LENGTH);
  device.record.details.commands_history = history;
  device.report({ __json_commands_history: JSON.stringify(history) });
}

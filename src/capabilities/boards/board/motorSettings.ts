import { findEntry } from "@/config/findEntry";
import { pause } from "@/timing";
import { heard, isReadable } from "../link/boardText";
import type { SettingName } from "../tables/devicesConfig";
import type { CloudSetting } from "../tables/genericBoardConfig";
import type { BoardSettings } from "../tables/types";
import type { BleWizard, MotionlessSetting } from "../wizard/BleWizardContext";

/** The settings that are read from a connected gate motor. Its pages can show no others. */
const motorSettings = [
  "MOTOR_DELAY2",
  "GATE_MODE",
  "GATE_TYPE",
  "MOTOR_SPEED_MAX",
  "MOTOR_STRENGTH",
  "ACCELERATION",
  "DECELERATION",
  "GATE_AUTO_CLOSE_DELAY",
  "BOARD_BATTERY_LEVEL",
  "WARNING_PREBLINK_TIME",
  "PHOTOCELL_OPEN_CHECK",
  "STOPS_TOLERANCE",
  "BOARD_FIRMWARE",
] as const satisfies readonly CloudSetting[];

export type MotorSetting = (typeof motorSettings)[number];

/** Resolves to the connected board's settings by their cloud names, without those that couldn't be read. */
export async function readMotorSettings(
  { read }: Pick<BleWizard, "read">,
  table: BoardSettings,
  shownSettings: readonly SettingName[] = motorSettings,
) {
  const texts = await Promise.all(shownSettings.map((setting) => read(setting, true)));
  const named = shownSettings.map(
    (setting, at) => [findEntry(table, setting)?.mqtt_name, texts[at]] as const,
  );
  return Object.fromEntries(named.filter(([name, text]) => name && isReadable(text))) as Record<
    string,
    string
  >;
}

function settingCalled(name: string, table: BoardSettings): MotionlessSetting {
  const named = Object.entries(table).findLast(([, { mqtt_name }]) => mqtt_name === name)?.[0];
  return (Object.hasOwn(table, name) ? name : (named ?? name)) as MotionlessSetting;
}

/**
 * The keys of `values` are the settings' own names or their cloud names. Resolves once all writes have ended, failed
 * ones too: only a read shows what the board has taken.
 */
export function writeSettings(
  { write }: Pick<BleWizard, "write">,
  table: BoardSettings,
  values: Record<string, string | number>,
) {
  return Promise.allSettled(
    Object.entries(values).map(([name, value]) => write(settingCalled(name, table), String(value))),
  );
}

/** How many times a board that has just erased its remote controls is asked whether any is left. */
const LOOKS = 4;
const BETWEEN_LOOKS = 500;

type RemoteBoard = Pick<BleWizard, "read" | "write" | "connectDevice">;

/**
 * Resolves to the board's own list of its remote controls, as JSON, if it answers. Rejects if the board is out of reach.
 */
export async function readRemoteList({ read, connectDevice }: Omit<RemoteBoard, "write">) {
  if (!(await connectDevice(undefined, true))) throw new Error("The board is out of reach");
  return heard(read("REMOTE_LIST", true)).then(
    // Some boards tell an empty list by an empty text.
    (list) => list || "[]",
    () => undefined,
  );
}

const readRemotes = async (board: RemoteBoard): Promise<{ id: string | number }[]> =>
  JSON.parse((await readRemoteList(board)) ?? "");

/** Rejects when the board still knows a remote control at the end, or can't say. */
export async function eraseRemotes(board: RemoteBoard): Promise<void> {
  for (const { id } of await readRemotes(board)) {
    // If the board refuses to forget a remote control, the others still have to go.
    await board.write("REMOTE_REMOVE", String(id), true).catch(() => undefined);
    if (!(await board.connectDevice(undefined, true))) break;
  }
  // The board may update its list a moment later.
  for (let looks = 1; (await readRemotes(board)).length > 0; looks += 1) {
    if (looks === LOOKS) throw new Error("Remote controls are left.");
    await pause(BETWEEN_LOOKS);
  }
}

import type { Device } from "../devices/device";
import type { Home } from "../world/home";
import type { HomeRecord } from "../world/records";
import { type Candidate, DoorPeer, type Impressions } from "./DoorPeer";

/** What a door does when a phone calls. */
export const manners = ["answers", "refuses", "stays silent"] as const;
type Manner = (typeof manners)[number];

export const isManner = (text: string): text is Manner => (manners as readonly string[]).includes(text);

type PhoneMessage = { tag?: string | null } & (
  | { type: "offer"; sdp: string }
  | { vdp_command: "hangup" | "decline" | "turn_data" }
  | Candidate
);

const lines = new WeakMap<HomeRecord, DoorLine>();

/** The part of a candidate or a description that tells which call it belongs to. */
const callNameOf = (text: string) => / ufrag (\S+)/.exec(text)?.[1] ?? /a=ice-ufrag:(\S+)/.exec(text)?.[1];

/** A door's end of the calls: it hears what phones send, answers in its manner, and has one call at a time. */
export class DoorLine {
  manner: Manner = "answers";
  private peer?: DoorPeer;
  private callName?: string;
  private tag?: string | null;
  /** Requests overtake each other: what comes before its offer waits. */
  private early: Candidate[] = [];

  private constructor(private readonly device: Device) {
    const { home, record } = device;
    home.clock.onStop(() => this.drop());
    home.subscribe((event) => {
      if (event.type === "status" && event.record === record && !record.connected) this.drop();
    });
  }

  static of(device: Device): DoorLine {
    const line = lines.get(device.record) ?? new DoorLine(device);
    lines.set(device.record, line);
    return line;
  }

  static find(record: HomeRecord): DoorLine | undefined {
    return lines.get(record);
  }

  get impressions(): Impressions | undefined {
    return this.peer?.impressions;
  }

  get isInCall(): boolean {
    return this.callName !== undefined;
  }

  hear(text: unknown): void {
    const message = JSON.parse(String(text)) as PhoneMessage;
    if ("candidate" in message) this.take(message);
    else if ("sdp" in message) this.answer(message.sdp, message.tag).catch((error) => console.error(error));
    else if (message.vdp_command !== "turn_data") {
      // A call that was ended late must not take the next one with it.
      if (!message.tag || message.tag === this.tag) this.drop();
    }
  }

  hangUp(): void {
    this.tell({ type: "hangup" });
    this.drop();
  }

  /** Ends without a word, as a door does that lost its power. */
  drop(): void {
    this.peer?.close();
    this.peer = undefined;
    this.callName = undefined;
    this.early = [];
  }

  private tell(message: unknown): void {
    this.device.report({ ice: JSON.stringify(message) });
  }

  private take(candidate: Candidate): void {
    if (this.peer && callNameOf(candidate.candidate) === this.callName) this.peer.add(candidate);
    else this.early.push(candidate);
  }

  private async answer(offer: string, tag: string | null | undefined): Promise<void> {
    const early = this.early;
    this.drop();
    const callName = callNameOf(offer);
    Object.assign(this, { callName, tag, early });
    if (this.manner === "stays silent") return;
    if (this.manner === "refuses") {
      this.hangUp();
      return;
    }
    const peer = await DoorPeer.open(() => this.peer === peer && this.hangUp());
    const isWanted = () => this.callName === callName;
    const { candidates, sdp } = await peer.answer(offer);
    if (!isWanted()) {
      await peer.close();
      return;
    }
    this.peer = peer;
    this.tell([...candidates, { candidate: "" }]);
    this.tell({ type: "answer", sdp });
    for (const candidate of this.early.splice(0)) {
      if (callNameOf(candidate.candidate) === callName) peer.add(candidate);
    }
  }
}

/** The doors of a home that have been called since it was made. */
export function callsOf(home: Home) {
  return [...home.records.values()].flatMap((record) => {
    const line = DoorLine.find(record);
    return line ? [{ id: record.id, name: record.name, isInCall: line.isInCall, ...line.impressions }] : [];
  });
}

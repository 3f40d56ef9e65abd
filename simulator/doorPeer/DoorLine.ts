import type { Device } from "../devices/device";
import type { Home } from "../world/home";
import type { HomeRecord } from "../world/records";
import { type Candidate, DoorPeer, type Impressions } from "./DoorPeer";

/** What a door does when a phone calls. With "answers all", it speaks to several phones at a time. */
export const manners = ["answers", "answers all", "refuses", "stays silent"] as const;
type Manner = (typeof manners)[number];

export const isManner = (text: string): text is Manner => (manners as readonly string[]).includes(text);

type PhoneMessage = { tag?: string | null } & (
  | { type: "offer"; sdp: string }
  | { vdp_command: "hangup" | "decline" | "turn_data" }
  | Candidate
);

const lines = new WeakMap<HomeRecord, DoorLine>();

/** Returns the part of a candidate or a description that tells which call it belongs to. */
const callNameOf = (text: string) => / ufrag (\S+)/.exec(text)?.[1] ?? /a=ice-ufrag:(\S+)/.exec(text)?.[1];

/** A door's end of the calls: it hears what phones send, and answers in its manner. */
export class DoorLine {
  manner: Manner = "answers";
  /** By their names. A call without a peer is not answered yet. */
  private readonly calls = new Map<string, DoorPeer | undefined>();
  /** The call that was made last. A hang-up ends this one, because its `tag` names only the ring, not the call. */
  private last?: string;
  private tag?: string | null;
  /** Candidates that came before their offer, because requests overtake each other. */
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
    return [...this.calls.values()].at(-1)?.impressions;
  }

  get isInCall(): boolean {
    return this.calls.size > 0;
  }

  hear(text: unknown): void {
    const message = JSON.parse(String(text)) as PhoneMessage;
    if ("candidate" in message) this.take(message);
    else if ("sdp" in message) this.answer(message.sdp, message.tag).catch((error) => console.error(error));
    else if (message.vdp_command !== "turn_data") {
      // A hang-up that arrives late must not end the next call.
      if (!message.tag || message.tag === this.tag) this.end(this.last);
    }
  }

  hangUp(): void {
    this.tell({ type: "hangup" });
    this.drop();
  }

  /** Ends all calls without a word, as when the door has lost its power. */
  drop(): void {
    for (const callName of [...this.calls.keys()]) this.end(callName);
  }

  private end(callName: string | undefined): void {
    if (callName === undefined) return;
    const peer = this.calls.get(callName);
    this.calls.delete(callName);
    if (this.last === callName) this.last = undefined;
    if (!this.isInCall) this.early = [];
    peer?.close();
  }

  private tell(message: unknown): void {
    this.device.report({ ice: JSON.stringify(message) });
  }

  private take(candidate: Candidate): void {
    const peer = this.calls.get(callNameOf(candidate.candidate) ?? "");
    if (peer) peer.add(candidate);
    else this.early.push(candidate);
  }

  private async answer(offer: string, tag: string | null | undefined): Promise<void> {
    const callName = callNameOf(offer) ?? "";
    const answersAll = this.manner === "answers all";
    const early = this.early;
    if (!answersAll) this.drop();
    this.calls.set(callName, undefined);
    Object.assign(this, { last: callName, tag, early });
    if (this.manner === "stays silent") return;
    if (this.manner === "refuses") {
      this.hangUp();
      return;
    }
    const isWanted = () => this.calls.has(callName);
    const peer = await DoorPeer.open({
      // Where several phones are in a call, a hang-up would reach them all.
      onFailed: () => isWanted() && (answersAll ? this.end(callName) : this.hangUp()),
      onClosed: () => answersAll && this.end(callName),
    });
    const { candidates, sdp } = await peer.answer(offer);
    if (!isWanted()) {
      await peer.close();
      return;
    }
    this.calls.set(callName, peer);
    this.tell([...candidates, { candidate: "" }]);
    this.tell({ type: "answer", sdp });
    const isOwn = ({ candidate }: Candidate) => callNameOf(candidate) === callName;
    for (const candidate of this.early.filter(isOwn)) peer.add(candidate);
    this.early = this.early.filter((candidate) => !isOwn(candidate));
  }
}

/** The doors of a home that have been called since it was made. */
export function callsOf(home: Home) {
  return [...home.records.values()].flatMap((record) => {
    const line = DoorLine.find(record);
    return line ? [{ id: record.id, name: record.name, isInCall: line.isInCall, ...line.impressions }] : [];
  });
}

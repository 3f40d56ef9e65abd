/*
 * Plays door phones: calls from visitors, photos and films of the door, and the impulses that open
 * a gate or a door. Actions arrive with their arguments as text or JSON, and change the record,
 * its statuses or its files in the home. Calls run through the DoorLine, which hears each signal
 * after an offer has been noted as an answer to the ring. A film takes two actions, so its start
 * is remembered between them.
 */
import { photoPath, videoPath } from "../doorPeer/captures";
import { DoorLine } from "../doorPeer/DoorLine";
import { Refusal } from "../world/refusal";
import { does } from "./actions";
import type { Device } from "./device";
import type { Action, DeviceKind } from "./types";
import { answerRing, visits } from "./visits";

/** How long an impulse holds a gate or a door open. */
const OPENING = 5000;

/**
 * Keyed by the record, because each action gets a new Device object while the record stays the
 * same.
 */
const filmStarts = new WeakMap<Device["record"], number>();

const digits = (time: number) => {
  const date = new Date(time);
  // `toISOString` writes UTC, so the time is shifted first to make it show local digits. With an
  // offset of -120 minutes, 08:05:09 UTC ends in "100509"; the cut after 14 digits drops the
  // milliseconds.
  const local = new Date(time - date.getTimezoneOffset() * 60_000);
  return local.toISOString().replace(/\D/g, "").slice(0, 14);
};

export function keepCapture({ home, record }: Device, time: number, length?: number): void {
  // A length of 0 still means a film; only a missing length means a photo.
  const isFilm = length !== undefined;
  const files = home.files.get(record.id) ?? [];
  // Stores the list even if it was there before, because a new one must be known to the home when
  // the file is put on top of it.
  home.files.set(record.id, files);
  const file = {
    filename: `${digits(time)}.${isFilm ? "webm" : "webp"}`,
    url: isFilm ? videoPath(time, length) : photoPath(time),
    metadata: { contentType: isFilm ? "video/webm" : "image/webp" },
  };
  home.after(isFilm ? home.pace.film : 0, () => files.unshift(file));
}

const record: Action = {
  needs: ["action"],
  run(device, { action }) {
    const now = device.home.clock.now();
    if (action === "snapshot") keepCapture(device, now);
    else if (action === "start-video") filmStarts.set(device.record, now);
    else if (action === "stop-video") {
      const start = filmStarts.get(device.record);
      filmStarts.delete(device.record);
      // A stop without a start is ignored. As the start is forgotten first, a second stop doesn't
      // keep the same film again.
      if (start !== undefined) keepCapture(device, start, now - start);
    } else throw new Refusal(422, "invalid_argument", `A door phone can't record "${action}".`);
  },
};

const signal: Action = {
  needs: ["value"],
  run(device, { value }) {
    if (JSON.parse(String(value)).type === "offer") answerRing(device);
    DoorLine.of(device).hear(value);
  },
};

const openings: Record<string, string[]> = {
  both: ["GATE", "STRIKE"],
  gate: ["GATE"],
  door: ["STRIKE"],
  none: [],
};

/** The wizard sends only the word, as "both". The options page sends it within JSON. */
function readSetup(setup: unknown): string {
  try {
    // A bare word such as "both" isn't JSON, so parsing throws and the word itself is returned.
    // JSON without `doors` ends there too, and `configure` then refuses the whole text.
    return JSON.parse(String(setup)).doors.setup;
  } catch {
    return String(setup);
  }
}

const configure: Action = {
  needs: ["setup"],
  run({ home, record: door }, { setup }) {
    const wanted = openings[readSetup(setup)];
    // "none" gives an empty list, which counts as found, so it passes and leaves the door with
    // neither action.
    if (!wanted) throw new Refusal(422, "invalid_argument", `A door phone has no set-up "${setup}".`);
    const others = door.actions.filter(({ name }) => name !== "GATE" && name !== "STRIKE");
    door.actions = [...others, ...wanted.map((name) => ({ name, mArgs: [] }))];
    home.changed(door);
  },
};

const opens = (part: "gate" | "door"): Action =>
  does((device) => {
    device.report({ [part]: "open" });
    // Gate and door are separate parts, so opening one doesn't end the other's motion. A second
    // impulse for the same part starts the time anew: pressed at 0 and at 3000 ms, it closes at
    // 8000.
    device.move(OPENING, () => device.report({ [part]: "closed" }), part);
  });

export const doorPhones: DeviceKind[] = [
  {
    typeName: "KavelaVDP",
    className: "Access",
    path: "access/vdp",
    pairing: { type: "access", subtype: "vdp" },
    statuses: { status: "off", gate: "closed", door: "closed" },
    actions: {
      ICE: signal,
      RECORD: record,
      GATE: opens("gate"),
      STRIKE: opens("door"),
      CONF: configure,
    },
    deeds: visits,
  },
  {
    typeName: "Glimmerdor",
    className: "Gate",
    path: "gate/glimmerdor",
    traits: ["Open", "Close"],
    statuses: { status: "unknown", qrs: "[]", tags: "[]" },
  },
];

import type { Device } from "./device";
import type { DeviceKind } from "./types";

/** How long a visitor waits who is not let in. */
const PATIENCE = 10_000;

/** The ring that each door last sent: what follows it carries its tag. */
const lastRings = new WeakMap<Device["record"], string>();

function tellPhones({ record, home }: Device, reason: string, more: Record<string, string> = {}): void {
  const objectId = String(record.id);
  const { eventId, name } = record;
  home.push({ channel_id: "vdp", reason, objectId, object: eventId, title: name, ...more });
}

function endRing(device: Device, reason: string): void {
  device.halt("visitor");
  const tag = lastRings.get(device.record);
  tellPhones(device, reason, tag ? { tag } : {});
}

function ring(device: Device): void {
  const tag = `ring-${device.home.clock.now()}`;
  lastRings.set(device.record, tag);
  tellPhones(device, "ringing", { body: "Somebody is at the door.", tag });
}

const visits = {
  ring,
  "ring and give up": (device: Device) => {
    ring(device);
    device.move(PATIENCE, () => endRing(device, "timeout"), "visitor");
  },
  "answer on another phone": (device: Device) => endRing(device, "answered_elsewhere"),
  "leave a message": (device: Device) =>
    tellPhones(device, "message", { message: "I left your parcel behind the gate." }),
};

export const doorPhones: DeviceKind[] = [
  {
    typeName: "KavelaVDP",
    className: "Access",
    path: "access/vdp",
    pairing: { type: "access", subtype: "vdp" },
    statuses: { status: "off" },
    deeds: visits,
  },
  {
    typeName: "VDoorBell",
    className: "Access",
    path: "access/qr_basic",
    pairing: { type: "access", subtype: "qr_basic" },
    statuses: { status: "off" },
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

import type { Device } from "./device";
import type { DeviceKind } from "./types";

function ring({ record, home }: Device): void {
  home.push({
    channel_id: "vdp",
    reason: "ringing",
    title: record.name,
    body: "Somebody is at the door.",
    objectId: String(record.id),
    object: record.eventId,
    tag: `ring-${home.clock.now()}`,
  });
}

export const doorPhones: DeviceKind[] = [
  {
    typeName: "KavelaVDP",
    className: "Access",
    path: "access/vdp",
    pairing: { type: "access", subtype: "vdp" },
    statuses: { status: "off" },
    deeds: { ring },
  },
  {
    typeName: "VDoorBell",
    className: "Access",
    path: "access/qr_basic",
    pairing: { type: "access", subtype: "qr_basic" },
    statuses: { status: "off" },
    deeds: { ring },
  },
  {
    typeName: "Glimmerdor",
    className: "Gate",
    path: "gate/glimmerdor",
    traits: ["Open", "Close"],
    statuses: { status: "unknown", qrs: "[]", tags: "[]" },
  },
];

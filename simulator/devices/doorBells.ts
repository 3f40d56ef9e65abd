import { DoorLine } from "../doorPeer/DoorLine";
import { type BellData, bellDataOf, endVisit } from "./callHistory";
import type { Device } from "./device";
import type { Action, DeviceKind } from "./types";
import { answerRing, visits } from "./visits";

export const subscriptionInfo = {
  amount: 499,
  discountedAmount: 249,
  discountDurationInMonths: 6,
  reduction: 50,
  promoCode: "WELCOME50",
  currency: "EUR",
  locale: "fr-FR",
};

interface Setup {
  family_name?: string;
  comment?: string;
  gate?: string;
  /** The picture's format, a comma, and the picture as Base64. */
  photo?: string;
  identities?: Record<string, string>;
}

function keepPhoto({ home, record }: Device, photo: string): void {
  const [kind, base64] = photo.split(",");
  const contentType = `image/${kind}`;
  const others = (home.files.get(record.id) ?? []).filter(({ filename }) => filename !== "photo");
  const url = home.keepPicture(`/doors/${record.id}/photo`, `data:${contentType};base64,${base64}`);
  const file = { filename: "photo", url, metadata: { contentType } };
  home.files.set(record.id, [file, ...others]);
}

const configure: Action = {
  needs: ["setup"],
  run(device, { setup }) {
    const { family_name, comment, gate, photo, identities = {} } = JSON.parse(String(setup)) as Setup;
    const data = bellDataOf(device) as BellData;
    data.identities ??= {};
    if (gate !== undefined) data.gate = gate;
    for (const [id, name] of Object.entries(identities)) {
      if (name) data.identities[id] = { n: name };
      else delete data.identities[id];
    }
    if (photo) keepPhoto(device, photo);
    if (family_name !== undefined) device.report({ family_name });
    if (comment !== undefined) device.report({ comment });
    device.home.changed(device.record);
  },
};

/** What the phone sends for a call also tells whether the user has answered or refused the visitor. */
const signal: Action = {
  needs: ["value"],
  run(device, { value }) {
    const { type, vdp_command } = JSON.parse(String(value));
    if (type === "offer") answerRing(device);
    if (vdp_command === "decline") endVisit(device, "rejected");
    DoorLine.of(device).hear(value);
  },
};

/** A printed code at the door: visitors scan it, and their phone is the bell. */
export const doorBells: DeviceKind[] = [
  {
    typeName: "VDoorBell",
    className: "Access",
    path: "access/vdp",
    virtual: true,
    isNumbered: true,
    // The door bell stays disabled until somebody pays for it.
    newFlags: { disabled: true },
    statuses: { status: "off", family_name: "", comment: "" },
    details: { deviceData: { identities: {}, history: [], subscriptionInfo } },
    actions: { ICE: signal, CONF: configure },
    deeds: visits,
  },
];

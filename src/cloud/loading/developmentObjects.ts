import type { Resource, ServerObject } from "@/records/types";

const DEVICE_PATH = `gate/swing/${"0123456789abcdef".repeat(4)}`;
const SERVER = "https://cloud.kyvo.example/services/velta/my";

const everyDay = [0, 1, 2, 3, 4, 5, 6].map((dayId) => ({
  dayId,
  ranges: ["16:00 - 20:00"],
  activated: true,
}));

const qrs = [
  { qrId: "qr-1", label: "Neighbour", openId: "1" },
  { qrId: "qr-2", label: "Gardener", openId: "2" },
].map((code) => ({
  ...code,
  activated: true,
  period: { startDate: "2024-01-01", endDate: "2034-12-31" },
  everyday: true,
  days: everyDay,
}));

const tags = [
  { tagId: "tag-1", label: "Key ring", activated: true, openId: "1" },
  { tagId: "tag-2", label: "Spare", activated: false, openId: "2" },
];

/** A door phone that testers can have in their list without owning one. */
export const developmentObjects: Resource<ServerObject>[] = [
  {
    uri: `${SERVER}/objects/999000001`,
    resource: {
      id: 999000001,
      name: "Glimmerdor Connect 3 Mock",
      className: "Gate",
      typeName: "Glimmerdor",
      connected: true,
      flags: { renamed: true },
      traits: ["Open", "Close"],
      actions: [],
      categories: [{ uri: `${SERVER}/categories/1` }],
      gw: { uri: `${SERVER}/gateways/1` },
      room: { uri: `${SERVER}/rooms/1` },
      eventId: `/event/io/kavela/${DEVICE_PATH}/`,
      realName: DEVICE_PATH,
      statuses: [
        { name: "present", value: "0" },
        { name: "status", value: "unknown" },
        { name: "qrs", value: JSON.stringify(qrs) },
        { name: "tags", value: JSON.stringify(tags) },
      ],
    },
  },
];

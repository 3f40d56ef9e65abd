/** Records of the cloud that no household sees. */
export const unseen = new Set(["Gateway", "Scheduler", "SchedulerTask", "Associations", "Mobile"]);
/** Routes without a page that a household sees. */
export const passages = new Set(["AuthLoading", "Gallery", "LogoutGateway"]);

/** The params that screens receive from the screens before them. */
export const handedOver: Record<string, object> = {
  SelectProductRound2: { productId: { name: "CAT_MOTOR", devices: ["QVN_438101"] } },
  ThermostatScheduleRange: { rangeIndex: 0 },
  VdpArchivePlayer: {
    archiveDatas: {
      date: "2026-06-01 12:00:00",
      type: "image",
      thumb: { uri: "" },
      url: "",
      filename: "a.jpg",
    },
  },
};

import type { DeviceKind } from "./types";

function idsFrom(value: unknown): number[] {
  const list = Array.isArray(value)
    ? value
    : String(value)
        .replace(/[[\]\s]/g, "")
        .split(",");
  return list.filter((id) => id !== "").map(Number);
}

export const groups: DeviceKind[] = [
  {
    typeName: "composite",
    className: "Composite",
    path: "composite",
    virtual: true,
    actions: {
      MODIFY: {
        needs: ["objects"],
        run: (device, args) => {
          device.record.components = idsFrom(args.objects).filter((id) => device.home.records.has(id));
          device.home.changed(device.record);
        },
      },
    },
  },
];

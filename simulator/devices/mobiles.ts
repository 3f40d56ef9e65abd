import type { DeviceKind } from "./types";

/** A phone that signed in to the account. */
export const mobiles: DeviceKind[] = [
  {
    typeName: "Mobile",
    className: "Mobile",
    path: "mobile",
    virtual: true,
    statusImages: [{ status: "os", iconSet: "mobileOS" }],
    statuses: { push: "on" },
    actions: {
      SETUP: {
        needs: ["push"],
        run: (device, args) => device.report({ push: String(args.push) === "true" ? "on" : "off" }),
      },
    },
  },
];

import { useCallback, useEffect, useState } from "react";
import { appPresence } from "@/platform/appPresence";
import { bluetooth } from "@/platform/bluetooth";
import { links } from "@/platform/links";
import { permissions } from "@/platform/permissions";
import type { Permission } from "@/platform/permissions/types";
import { phoneOS } from "@/platform/phoneOS";
import { areAllowed } from "./boardPermissions";
import { enableBluetooth } from "./enableBluetooth";

/** Why the phone can't reach any board. */
export type BluetoothLack = "permission" | "off";

/** `undefined` at first, and while the phone switches its Bluetooth on or off. */
type Finding = BluetoothLack | "nothing" | undefined;

const findings: Record<string, Finding> = { on: "nothing", off: "off", unsupported: "off" };

async function find(needed: readonly Permission[]): Promise<Finding> {
  return (await areAllowed(needed)) ? findings[await bluetooth.adapterState()] : "permission";
}

async function give(lack: BluetoothLack, needed: readonly Permission[]): Promise<void> {
  if (lack === "permission") {
    const answers = await permissions.requestAll([...needed]);
    // The phone no longer asks the user, who can still allow it in the settings.
    if (Object.values(answers).includes("never-ask-again")) links.openAppSettings();
    return;
  }
  const isOn = await enableBluetooth(bluetooth);
  // An iPhone lets no app switch Bluetooth on.
  if (!isOn && phoneOS() === "ios") links.openBluetoothSettings();
}

/** Follows what the phone's Bluetooth lacks: the user can change it outside the app, too. */
export function useBluetoothLack(needed: readonly Permission[]) {
  const [finding, setFinding] = useState<Finding>();
  const look = useCallback(async () => {
    const found = await find(needed);
    setFinding(found);
    return found === "nothing";
  }, [needed]);
  useEffect(() => {
    look();
    const ends = [
      bluetooth.subscribe("adapterState", look),
      appPresence.subscribe((state) => state === "active" && look()),
    ];
    return () => {
      for (const end of ends) end();
    };
  }, [look]);

  const lack = finding === "nothing" ? undefined : finding;
  return {
    lack,
    isReady: finding === "nothing",
    /** Asks the phone again. Resolves to whether Bluetooth can be used. */
    look,
    /** Asks the user for what is lacking. Resolves to whether Bluetooth can then be used. */
    async supply() {
      if (lack) await give(lack, needed);
      return look();
    },
  };
}

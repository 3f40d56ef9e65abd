import { useCallback, useEffect, useState } from "react";
import { appState } from "@/platform/appState";
import { bluetooth } from "@/platform/bluetooth";
import { links } from "@/platform/links";
import { permissions } from "@/platform/permissions";
import type { Permission } from "@/platform/permissions/types";
import { phoneOS } from "@/platform/phoneOS";
import { areAllowed } from "./boardPermissions";
import { enableBluetooth } from "./enableBluetooth";

/** Why the phone itself reaches no board, whatever the board does. */
type BluetoothLack = "permission" | "off" | "nothing";

async function findLack(needed: readonly Permission[]): Promise<BluetoothLack> {
  if (!(await areAllowed(needed))) return "permission";
  return (await bluetooth.adapterState()) === "off" ? "off" : "nothing";
}

async function give(lack: "permission" | "off", needed: readonly Permission[]): Promise<void> {
  if (lack === "permission") {
    const answers = await permissions.requestAll([...needed]);
    // The phone asks no more.
    if (Object.values(answers).includes("never-ask-again")) links.openAppSettings();
    return;
  }
  const isOn = await enableBluetooth(bluetooth);
  // An iPhone lets no app switch it on.
  if (!isOn && phoneOS() === "ios") links.openBluetoothSettings();
}

/** What the phone lacks, once that is known, and a function that has its user give it, and answers what is lacking then. */
export function useBluetoothLack(needed: readonly Permission[]) {
  const [lack, setLack] = useState<BluetoothLack>();
  const look = useCallback(async () => {
    const found = await findLack(needed);
    setLack(found);
    return found;
  }, [needed]);
  useEffect(() => {
    look();
    const ends = [
      bluetooth.subscribe("adapterState", look),
      appState.subscribe((state) => state === "active" && look()),
    ];
    return () => {
      for (const end of ends) end();
    };
  }, [look]);

  const supply = async () => {
    if (lack && lack !== "nothing") await give(lack, needed);
    return look();
  };
  return { lack, supply };
}

import { useTranslation } from "react-i18next";
import type { Permission } from "@/platform/permissions/types";
import { useBluetoothLack } from "../adapter/useBluetoothLack";

/** The permission to scan isn't needed, because the phone already knows the board. */
const needed: readonly Permission[] = ["bluetooth-connect"];

/**
 * Returns the warning that a gate may still be moving although it was told to stop. If Bluetooth isn't allowed or is
 * off, `help` is a button that changes this.
 */
export function useMovingGateWarning() {
  const { t } = useTranslation("motor");
  const { lack, supply } = useBluetoothLack(needed);
  const labels = {
    permission: t("bluetooth:PERMISSIONS_REFUSED_OPEN_SETTINGS"),
    off: t("ACTIVATE_BLUETOOTH_BUTTON"),
  };
  return {
    title: t("GATE_MAY_MOVE_TITLE"),
    body: t(lack ? "GATE_MAY_MOVE_WITHOUT_BLUETOOTH" : "GATE_MAY_MOVE_BODY"),
    help: lack && { label: labels[lack], give: () => void supply() },
  };
}

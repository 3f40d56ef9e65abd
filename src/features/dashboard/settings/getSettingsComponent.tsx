import { findEntry } from "@/config/findEntry";
import { deviceTables } from "@/device/deviceTables";
import type { RecordId } from "@/records/types";
import { WirePilotSettings } from "./WirePilotSettings";

interface SettingsRouteProps {
  route: {
    params?: {
      itemId?: RecordId;
      typeName?: string;
      /** An application's `__app_id`, sent in place of `typeName`. */
      type?: string;
      unConnectedBleDevice?: boolean;
      bluetoothMac?: string;
    };
  };
}

/**
 * The settings page of a device type. A page that is a navigator takes the route's `screen` and `params` from the
 * navigation itself.
 */
export function getSettingsComponent({ route }: SettingsRouteProps) {
  const { itemId, typeName, type, unConnectedBleDevice, bluetoothMac } = route.params ?? {};
  const Settings = findEntry(deviceTables.settings, typeName, type);
  if (!Settings) return <WirePilotSettings />;
  const board = unConnectedBleDevice === true && { unconnectedBleDevice: true as const, bluetoothMac };
  return <Settings itemId={itemId} {...board} />;
}

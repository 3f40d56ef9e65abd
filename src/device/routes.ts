import type { RecordId } from "@/records/types";
import type { RouteName } from "@/shell/navigation/routes";

/** The params with which the catalogue opens a product's wizard. */
export interface ChosenProduct {
  productId?: string;
}

/** The params that open a device's page. The type, or the application's name, says which page that is. */
export interface DeviceRoute {
  itemId?: RecordId;
  typeName?: string;
  appName?: string;
  /** Read by the device's own page. */
  [detail: string]: unknown;
}

/** The params that open a device's settings. */
export interface SettingsRoute {
  itemId?: RecordId;
  typeName?: string;
  /** An application's `__app_id`, sent in place of `typeName`. */
  type?: string;
  unConnectedBleDevice?: boolean;
  bluetoothMac?: string;
  /** A screen of the settings, if these are a navigator: see `Within`. */
  screen?: RouteName;
  params?: object;
}

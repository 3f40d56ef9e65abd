import type { RecordId } from "@/records/types";
import type { RouteName } from "@/shell/navigation/routes";

/** What opens a page of a device. Which page that is, the type or the application's name says. */
export interface DeviceRoute {
  itemId?: RecordId;
  typeName?: string;
  appName?: string;
  /** Read by the device's own page. */
  [detail: string]: unknown;
}

/** What opens a device's settings. */
export interface SettingsRoute {
  itemId?: RecordId;
  typeName?: string;
  /** Applications name their id here, and no type name. */
  type?: string;
  unConnectedBleDevice?: boolean;
  bluetoothMac?: string;
  /** One of their screens, where they are a navigator: see `Within`. */
  screen?: RouteName;
  params?: object;
}

import type { StackNavigationOptions } from "@react-navigation/stack";
import type { ComponentType } from "react";
import type { RecordId } from "@/records/types";
import type { ObjectView } from "./useObject";

/** What a card hands to the widget of its device. */
export interface WidgetProps {
  itemId: RecordId;
  uObject: ObjectView;
  /** "empty" on a card, the record's `img` on a details page, absent for what covers a disconnected device's card. */
  newIcon?: string;
}

export type Widget = ComponentType<WidgetProps>;

/** What the details page hands to the page of its device. */
export interface DetailsProps {
  itemId: RecordId;
  itemName?: string;
  typeName?: string;
  className?: string;
  newIcon?: string;
  /** Registers the action of the header's settings button. */
  setSettings?: (action: () => void) => void;
  showHeader?: (isShown: boolean) => void;
  navParams?: Record<string, unknown>;
}

export type Details = ComponentType<DetailsProps>;

export interface SettingsProps {
  itemId?: RecordId;
  unconnectedBleDevice?: true;
  bluetoothMac?: string;
}

export type Settings = ComponentType<SettingsProps>;

/** A page that stands in place of a device's details. It reads whatever else it needs from the route's params. */
export type RoutedPage = ComponentType<{ itemId?: RecordId }>;

export type MaintenanceCard = ComponentType<{ itemId: RecordId }>;

/** A further screen of the dashboard's stack. */
export interface ProductRoute {
  // biome-ignore lint/suspicious/noExplicitAny: each screen types the params that it reads.
  component: ComponentType<any>;
  initialParams?: object;
  options?: StackNavigationOptions;
}

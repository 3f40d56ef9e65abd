/**
 * One value that a board offers over Bluetooth, always as text. Nothing reads `default`, `response`, `minValue` and
 * `maxValue`: they are here because the maker's tables have them.
 */
export interface BoardSetting {
  /** 16-bit code of its characteristic; "0000" where the value exists only through the cloud. */
  UUID: string;
  /** Name of the same value among the record's statuses and in the cloud's "CONF" command. */
  mqtt_name?: string;
  description: string;
  /** The board's value before anybody sets it. */
  default?: number | string;
  /** In the order in which settings screens offer them. */
  values?: (number | string)[];
  response?: true;
  minValue?: number;
  maxValue?: number;
}

export type BoardSettings = Record<string, BoardSetting>;

export interface BoardConfig {
  description: string;
  settings: BoardSettings;
}

import type { Device } from "./device";

export interface Action {
  /** Names of the arguments that a call must carry. */
  needs: string[];
  /** Refuses arguments that the device has no use for. */
  check?: (args: Record<string, unknown>) => void;
  /** The cloud keeps this itself: it needs no device in reach. */
  staysInCloud?: boolean;
  run: (device: Device, args: Record<string, unknown>) => void;
}

/** How devices of one record type look when they are new, and what they do. */
export interface DeviceKind {
  typeName: string;
  /** Applications share one record type and are told apart by this name. */
  appName?: string;
  className: string;
  /** Path of its events under "event/io/kavela/", without the hardware id. */
  path: string;
  /** What a phone asks for when it pairs the product by radio. */
  pairing?: { type: string; subtype: string };
  img?: string;
  traits?: string[];
  statusImages?: { status: string; iconSet: string }[];
  statuses?: Record<string, string>;
  /** The statuses of a device that a phone has just created, until the device itself comes online. */
  newStatuses?: Record<string, string>;
  newFlags?: Record<string, boolean>;
  /** Its real name ends with a serial number, which only one account can have. */
  isNumbered?: boolean;
  /** Created by a phone, it is offline until its board joins the home's Wi-Fi. */
  waitsForBoard?: boolean;
  parameters?: Record<string, unknown>;
  parametersAsMap?: boolean;
  /** It speaks to the cloud itself, not through another gateway. */
  isGateway?: boolean;
  /** Its records come without any list of parameters. */
  hasNoParameters?: boolean;
  /** Names of statuses that the device keeps to itself: neither its record nor the event channel has them. */
  untold?: string[];
  details?: Record<string, unknown>;
  actions?: Record<string, Action>;
  /** What people do at the device itself. */
  deeds?: Record<string, (device: Device) => void>;
  /** Lives in the cloud: it acts at once, and has no power that could be cut. */
  virtual?: boolean;
}

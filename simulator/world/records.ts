export interface Status {
  value: string;
  /** Milliseconds since the epoch. */
  time: number;
}

interface ActionDescription {
  name: string;
  mArgs: { name: string; type: string }[];
}

/** One device, group, task, scenario or application of an account, with references held as ids. */
export interface HomeRecord {
  id: number;
  name: string;
  realName: string;
  typeName: string;
  className: string;
  /** Path under which its statuses are announced; ends in "/". */
  eventId: string;
  gateway: number;
  room?: number;
  components: number[];
  statuses: Map<string, Status>;
  parameters: Map<string, unknown>;
  /** Applications of the older kind send their parameters as a map, everything else as a list. */
  parametersAsMap?: boolean;
  hasNoParameters?: boolean;
  /** Names of statuses that the device keeps to itself: apps never get them. */
  untold?: string[];
  actions: ActionDescription[];
  flags: Record<string, boolean>;
  connected: boolean;
  created: number;
  traits: string[];
  img?: string;
  statusImages?: { status: string; iconSet: string }[];
  description?: Record<string, unknown>;
  /** Fields that only some kinds have: `appName`, `scriptActions`, `macAddress` and the like. */
  details: Record<string, unknown>;
}

export interface Room {
  id: number;
  name: string;
}

export interface Gateway {
  id: number;
  name: string;
  /** Also the source in the event frames of its devices. It holds no blank, because blanks separate a frame's fields. */
  realName: string;
}

export interface StoredFile {
  /** Captures of a door phone begin with their date and time, as fourteen digits. */
  filename: string;
  url: string;
  metadata: { contentType: string };
}

export interface CloudNotification {
  time: number;
  message: string;
  severity: string;
}

export interface Preference {
  section: string;
  name: string;
  value: string;
}

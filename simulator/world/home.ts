import type { Clock } from "./clock";
import { type Pace, paces } from "./pace";
import { Past } from "./past";
import type { CloudNotification, Gateway, HomeRecord, Preference, Room, StoredFile } from "./records";
import { type Tidiness, tidinesses } from "./tidiness";

export type HomeEvent =
  | { type: "status"; record: HomeRecord; name: string; value: string }
  | { type: "added"; record: HomeRecord }
  | { type: "changed"; record: HomeRecord; by?: string }
  | { type: "removed"; record: HomeRecord }
  | { type: "notification"; notification: CloudNotification }
  | { type: "push"; data: Record<string, string> };

/** What one account owns. Every change is told to the listeners: the event channel and the phone page. */
export class Home {
  readonly records = new Map<number, HomeRecord>();
  readonly rooms = new Map<number, Room>();
  readonly gateways = new Map<number, Gateway>();
  notifications: CloudNotification[] = [];
  preferences: Preference[] = [];
  /** By the id of the record that they belong to. */
  readonly files = new Map<number, StoredFile[]>();
  assistanceConsent = false;
  /** Name of the gateway of all devices for which no other is named. */
  radioGateway: string | undefined;
  pace: Pace = paces.quick;
  /** `UNTIDY=1` has each home's cloud be as untidy as a real one. */
  tidiness: Tidiness = process.env.UNTIDY ? tidinesses.real : tidinesses.tidy;
  /** What lies at addresses that stay the same: a `data:` address, or the path of a capture. */
  readonly placed = new Map<string, string>();
  private readonly past = new Past();
  private listeners = new Set<(event: HomeEvent) => void>();

  constructor(
    readonly clock: Clock,
    /** Ids are unique in the whole world, so that a status report needs no account. */
    readonly newId: () => number,
    /** Where phones reach what the home shows them: scheme, host and port. */
    readonly origin: () => string,
  ) {}

  /** Does at once what takes no time. */
  after(delay: number, run: () => void): void {
    if (delay > 0) this.clock.after(delay, run);
    else run();
  }

  /** The home as it was some ms ago, to be read alone. */
  before(ago: number): Home {
    return Object.create(this, { records: { value: this.past.recordsAt(Date.now() - ago) } });
  }

  /** Takes the home as it is for what it has always been. */
  settle(): void {
    this.past.begin(this.records.values());
  }

  /** Returns where phones find a door's picture: at `place`, if the cloud keeps each one there. */
  keepPicture(place: string, picture: string): string {
    if (!this.tidiness.hasFixedPictures) return picture;
    this.placed.set(place, picture);
    return place;
  }

  subscribe(listener: (event: HomeEvent) => void): () => void {
    this.listeners.add(listener);
    return () => this.listeners.delete(listener);
  }

  add(record: HomeRecord): HomeRecord {
    this.records.set(record.id, record);
    this.tell({ type: "added", record });
    return record;
  }

  remove(id: number): HomeRecord | undefined {
    const record = this.records.get(id);
    if (!record) return undefined;
    this.records.delete(id);
    this.files.delete(id);
    for (const other of this.tidiness.keepsAll ? [] : this.records.values()) {
      if (!other.components.includes(id)) continue;
      other.components = other.components.filter((component) => component !== id);
      this.changed(other);
    }
    this.tell({ type: "removed", record });
    return record;
  }

  /** `by`: the session whose request changed the record. Its phone knows already, and isn't told. */
  changed(record: HomeRecord, by?: string): void {
    this.tell({ type: "changed", record, by });
  }

  report(record: HomeRecord, name: string, value: string): void {
    record.statuses.set(name, { value, time: this.clock.now() });
    if (name === "present") record.connected = value !== "0" && value !== "false";
    // A device that was deleted while it moved has nobody left to report to.
    if (this.records.get(record.id) === record) this.tell({ type: "status", record, name, value });
  }

  notify(message: string, severity = "INFO"): CloudNotification {
    const notification = { time: this.clock.now(), message, severity };
    this.notifications.unshift(notification);
    this.tell({ type: "notification", notification });
    return notification;
  }

  /** Sends a push message to all phones of the account. */
  push(data: Record<string, string>): void {
    this.tell({ type: "push", data });
  }

  addRoom(name: string): Room {
    const room = { id: this.newId(), name };
    this.rooms.set(room.id, room);
    return room;
  }

  addGateway(name: string, realName: string): Gateway {
    const gateway = { id: this.newId(), name, realName };
    this.gateways.set(gateway.id, gateway);
    return gateway;
  }

  /** A name that no gateway has means the cloud's own gateway, which carries groups, tasks and applications. */
  gatewayNamed(name: string | undefined): Gateway {
    const gateways = [...this.gateways.values()];
    const found = gateways.find((gateway) => gateway.name === name) ?? gateways[0];
    if (!found) throw new Error("A home has at least the cloud's own gateway.");
    return found;
  }

  /** Finds a product that is a gateway of its own, by the key with which it was registered. */
  gatewayWithKey(key: string): Gateway | undefined {
    return [...this.gateways.values()].find(({ realName }) => realName === key);
  }

  ofType(typeName: string): HomeRecord[] {
    return [...this.records.values()].filter((record) => record.typeName === typeName);
  }

  private tell(event: HomeEvent): void {
    if ("record" in event) this.past.keep(event.record.id, this.records.get(event.record.id));
    for (const listener of this.listeners) listener(event);
  }
}

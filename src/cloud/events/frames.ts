import { toRecordId } from "@/records/recordId";
import { objectDelete, objectUpdateFromWebsocket, objectUpdatePropertyFromWebsocket } from "@/store/actions";
import { appStore } from "@/store/appStore";
import { addObjectAction, refreshObjectAction } from "../loading/readRecord";
import { decodeArgument, decodeBase64, encodeArgument, UnreadableArgument } from "./frameArguments";

const PROTOCOL = "p1";
const EVERYONE = "*";
const LOG_PATH = "event/notify/log/";
const GATEWAY_PATH = "event/system/gateway/";
/** Traffic counters of gateways, of no use to a screen. */
const COUNTERS = new Set(["time", "out-packets", "in-packets", "out-bytes", "in-bytes"]);

const REPORTS = new Set(["status", "event", "trigger"]);
/** For how long a channel may repeat what another one has told. */
const ECHO = 3000;

export interface Channel {
  name?: string;
  /** Another one has taken its place, and the home is read again: only what doors say in a call still counts. */
  isReplaced?: boolean;
}

const onlyChannel: Channel = {};
let saidByDoors: { text: string; channel: Channel; at: number }[] = [];
let sequence = 1;
/** The name under which the server addresses this app, once it has given one. */
let channelName: string | undefined;

/** Builds the text of a frame. */
export function ws_send_data(command: string, senderName: string, ...args: (string | undefined)[]): string {
  const time = command === "login" ? [] : [Math.round(Date.now() / 1000)];
  const values = args.filter((arg) => arg !== undefined).map(encodeArgument);
  const frame = [PROTOCOL, sequence, `${senderName}_web`, senderName || "/", command, ...time, ...values];
  sequence += 1;
  return frame.join(" ");
}

/** While one channel takes another's place, the server tells both. */
function isEcho(text: string, channel: Channel): boolean {
  const now = Date.now();
  saidByDoors = saidByDoors.filter(({ at }) => now - at < ECHO);
  const said = saidByDoors.findIndex((earlier) => earlier.text === text && earlier.channel !== channel);
  if (said < 0) saidByDoors.push({ text, channel, at: now });
  else saidByDoors.splice(said, 1);
  return said >= 0;
}

function applyStatus(
  channel: Channel,
  source: string,
  rawPath: string | undefined,
  value: string | undefined,
) {
  if (!rawPath || rawPath.startsWith("@") || value === undefined) return;
  const path = rawPath.replace(/^\//, "");
  if (path.startsWith(GATEWAY_PATH)) return;

  const nameStart = path.lastIndexOf("/") + 1;
  const prefix = path.slice(0, nameStart);
  const name = path.slice(nameStart);
  const eventKey = `${source}_${prefix}`;
  if (name === "ice" ? isEcho(`${eventKey} ${value}`, channel) : channel.isReplaced) return;
  const { dispatch } = appStore();
  if (name === "present") {
    const isConnected = value !== "0" && value !== "false";
    dispatch(objectUpdatePropertyFromWebsocket(eventKey, "connected", isConnected));
  } else if (!path.startsWith("event/") || prefix === LOG_PATH || COUNTERS.has(name)) {
    return;
  }
  dispatch(objectUpdateFromWebsocket(eventKey, name, value));
}

/** A plain id asks to read a record again; encoded, "+" and an id announce a new record, "-" a deleted one. */
function applyReloadOrder(token: string | undefined) {
  if (!token) return;
  const [, encoded] = token.split("@");
  const order = encoded === undefined ? token : decodeBase64(encoded);
  const id = toRecordId(encoded === undefined ? order : order.slice(1));
  if (id === undefined) return;
  const store = appStore();
  if (encoded === undefined) refreshObjectAction(id, store);
  else if (order.startsWith("+")) addObjectAction(id, store.dispatch);
  else if (order.startsWith("-")) store.dispatch(objectDelete(id));
}

function applyFrame(text: string, channel: Channel) {
  if (text.includes(";")) return;
  const [tag, , source, target, command = "", ...tokens] = text.trim().split(" ");
  if (tag !== PROTOCOL || source === EVERYONE) return;
  const ownName = channel.isReplaced ? channel.name : channelName;
  const isForOthers = target !== EVERYONE && ownName !== undefined && target !== ownName;
  if (isForOthers && command !== "name") return;

  const end = tokens.indexOf("");
  const args = end < 0 ? tokens : tokens.slice(0, end);
  if (REPORTS.has(command)) {
    const [, path, value] = args.map(decodeArgument);
    applyStatus(channel, source ?? "", path, value);
  } else if (channel.isReplaced) {
    return;
  } else if (command === "name") {
    channelName = args[0] === undefined ? undefined : decodeArgument(args[0]);
    channel.name = channelName;
  } else if (command === "command/gui/reloadObject") {
    applyReloadOrder(args[0]);
  }
}

/** Applies a received frame. One that can't be read is dropped; the next is handled as usual. */
export function recieve_message({ data }: { data?: unknown }, channel = onlyChannel) {
  if (typeof data !== "string") return;
  try {
    applyFrame(data, channel);
  } catch (error) {
    if (!(error instanceof UnreadableArgument)) throw error;
  }
}

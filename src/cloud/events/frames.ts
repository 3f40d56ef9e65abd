import { toRecordId } from "@/records/recordId";
import { objectDelete, objectUpdateFromWebsocket, objectUpdatePropertyFromWebsocket } from "@/store/actions";
import { appStore } from "@/store/appStore";
import { addObjectAction, noteSurvival, refreshObjectAction } from "../loading/readRecord";
import { decodeArgument, decodeBase64, encodeArgument, UnreadableArgument } from "./frameArguments";

const PROTOCOL = "p1";
const EVERYONE = "*";
const LOG_PATH = "event/notify/log/";
const GATEWAY_PATH = "event/system/gateway/";
/** Traffic counters of gateways, of no use to a screen. */
const COUNTERS = new Set(["time", "out-packets", "in-packets", "out-bytes", "in-bytes"]);

export interface Channel {
  /** The name under which the cloud addresses this app, once it has given one. */
  name?: string;
  /** Another channel has taken its place, and the home is read again: only what doors say in a call still counts. */
  isReplaced?: boolean;
}

let sequence = 1;

/** Builds the text of a frame. */
export function ws_send_data(command: string, senderName: string, ...args: (string | undefined)[]): string {
  const time = command === "login" ? [] : [Math.round(Date.now() / 1000)];
  const values = args.filter((arg) => arg !== undefined).map(encodeArgument);
  const frame = [PROTOCOL, sequence, `${senderName}_web`, senderName || "/", command, ...time, ...values];
  sequence += 1;
  return frame.join(" ");
}

function applyStatus(source: string, rawPath: string | undefined, value: string | undefined) {
  if (!rawPath || rawPath.startsWith("@") || value === undefined) return;
  const path = rawPath.replace(/^\//, "");
  if (path.startsWith(GATEWAY_PATH)) return;

  const nameStart = path.lastIndexOf("/") + 1;
  const prefix = path.slice(0, nameStart);
  const name = path.slice(nameStart);
  const eventKey = `${source}_${prefix}`;
  const { dispatch } = appStore();
  if (name === "present") {
    const isConnected = value !== "0" && value !== "false";
    dispatch(objectUpdatePropertyFromWebsocket(eventKey, "connected", isConnected));
  } else if (!path.startsWith("event/") || prefix === LOG_PATH || COUNTERS.has(name)) {
    return;
  }
  dispatch(objectUpdateFromWebsocket(eventKey, name, value));
}

/**
 * A plain id means that a record has changed. An encoded order is "+" and the id of a new record, or "-" and that of a
 * deleted one.
 */
function applyReloadOrder(token: string | undefined) {
  if (!token) return;
  const [, encoded] = token.split("@");
  const order = encoded === undefined ? token : decodeBase64(encoded);
  const id = toRecordId(encoded === undefined ? order : order.slice(1));
  if (id === undefined) return;
  const store = appStore();
  if (encoded === undefined) refreshObjectAction(id, store);
  else if (order.startsWith("+")) {
    // A deleted device may have come back.
    noteSurvival(id);
    addObjectAction(id, store.dispatch);
  } else if (order.startsWith("-")) store.dispatch(objectDelete(id));
}

function applyFrame(text: string, channel: Channel) {
  if (text.includes(";")) return;
  const [tag, , source, target, command, ...tokens] = text.trim().split(" ");
  if (tag !== PROTOCOL || source === EVERYONE) return;
  const isForOthers = target !== EVERYONE && channel.name !== undefined && target !== channel.name;
  if (isForOthers && command !== "name") return;

  const end = tokens.indexOf("");
  const args = end < 0 ? tokens : tokens.slice(0, end);
  switch (command) {
    case "name":
      channel.name = args[0] === undefined ? undefined : decodeArgument(args[0]);
      break;
    case "status":
    case "event":
    case "trigger": {
      const [, path, value] = args.map(decodeArgument);
      if (!channel.isReplaced || path?.endsWith("/ice")) applyStatus(source ?? "", path, value);
      break;
    }
    case "command/gui/reloadObject":
      if (!channel.isReplaced) applyReloadOrder(args[0]);
      break;
  }
}

/** Applies a received frame, or drops it if it can't be read. */
export function recieve_message({ data }: { data?: unknown }, channel: Channel) {
  if (typeof data !== "string") return;
  try {
    applyFrame(data, channel);
  } catch (error) {
    if (!(error instanceof UnreadableArgument)) throw error;
  }
}

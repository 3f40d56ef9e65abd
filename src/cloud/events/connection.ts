import { appServerIsDown } from "@/store/actions";
import { appState, appStore } from "@/store/appStore";
import { createSignal, orAfter } from "@/timing";
import { serverAddress } from "../credentials";
import { doorEvents } from "./doorEvents";
import { type Channel, recieve_message, ws_send_data } from "./frames";
import { cancelResync, resync } from "./resync";

interface Connection extends Channel {
  token: string | undefined;
  startedAt: number;
  socket?: WebSocket;
  /** Ends the wait for its opening, then for the cloud's greeting. */
  timer?: ReturnType<typeof setTimeout>;
}

const SUB_PROTOCOL = "lws-mirror-protocol";
const NO_TOKEN = "nada";
const MAX_ERRORS = 10;
const RECONNECTION_DELAY = 1000;
/** Between attempts once the server counts as down. */
const PATIENT_DELAY = 30_000;
/** On a network that swallows everything an opening would else take minutes to fail. */
const OPENING_PATIENCE = 10_000;
/** The cloud greets whoever signs in. One that has refused nothing by then has let the phone in without a greeting. */
const GREETING_PATIENCE = 1000;
/** How a phone reports a channel whose end the cloud hasn't confirmed. */
const ABNORMAL_CLOSURE = 1006;
/** How long what a door has said may be on its way. */
const LATE_WORDS = 1000;
/** How long a reading of the home waits for the channel. */
const READING_PATIENCE = 700;

/** The one connection that counts: what any other still reports is ignored. */
let current: Connection | undefined;
/** Opens beside the current one, which may be dead, and then takes its place. */
let successor: Connection | undefined;
/** The one before the current, which a call still hears for a moment. */
let predecessor: Connection | undefined;
let isOpen = false;
let openedAt = 0;
/** What was said before may have been heard on no channel. */
let deafUntil = 0;
let reportedAt = Date.now();
/** Something may have happened since the home was read that was heard on no channel. */
let hasMissed = false;
let errorCount = 0;
let reconnectionTimer: ReturnType<typeof setTimeout> | undefined;
/** What devices report arrives again. */
const hearing = createSignal();

/** Whether what devices report arrives, as far as anybody knows. */
export const isListening = () => isOpen && !successor;

/** When the channel last told something. */
export const lastReport = () => reportedAt;

/** Whether the channel has given a sign of life since then. */
export const hasHeardSince = (time: number) => isOpen && Math.max(openedAt, reportedAt) >= time;

/** Whether something may have been said since then that was heard on no channel. */
export const mayHaveMissedSince = (time: number) => isOpen && deafUntil > time;

/** Waits until what devices report arrives, but no longer than this. Answers whether it does. */
export async function whenListening(patience: number): Promise<boolean> {
  if (!isListening()) await orAfter(patience, hearing.next());
  return isListening();
}

/**
 * Before the home is read: what happens from then on must be heard. When the channel is late the home is read at once,
 * and again as soon as it is open.
 */
export async function prepareReading() {
  hasMissed = !(await whenListening(READING_PATIENCE));
  if (!hasMissed) cancelResync();
}

function countError() {
  errorCount += 1;
  if (errorCount === MAX_ERRORS) appStore().dispatch(appServerIsDown(true));
}

function close(connection: Connection | undefined) {
  clearTimeout(connection?.timer);
  connection?.socket?.close();
}

function dropPredecessor() {
  const dropped = predecessor;
  predecessor = undefined;
  close(dropped);
}

/** For a channel that is replaced during a call: a door's answer may still be on its way over it. */
function closeLater(connection: Connection | undefined) {
  dropPredecessor();
  if (!connection) return;
  predecessor = connection;
  connection.isReplaced = true;
  connection.timer = setTimeout(dropPredecessor, LATE_WORDS);
}

function drop(end = close) {
  clearTimeout(reconnectionTimer);
  const dropped = current;
  current = undefined;
  isOpen = false;
  hasMissed = true;
  end(dropped);
}

/** The session in use counts: the phone may not have been able to keep it. */
async function reconnect() {
  const { loggedIn, s2_token: token } = appState().user;
  if (token && loggedIn && !current) await open(token);
}

function tryReconnect() {
  const { user, network } = appState();
  if (!user.loggedIn || !network.isInternetReachable) return;
  const delay = errorCount < MAX_ERRORS ? RECONNECTION_DELAY : PATIENT_DELAY;
  reconnectionTimer = setTimeout(reconnect, delay);
}

/** From here on the cloud tells what happens. */
function listen(connection: Connection) {
  clearTimeout(connection.timer);
  const now = Date.now();
  if (connection === successor) {
    successor = undefined;
    const [before, deafBefore] = [current?.socket, deafUntil];
    drop(doorEvents.isHeard() ? closeLater : close);
    current = connection;
    // A dead line can't be closed in order, as the cloud has to agree. Over one that was alive nothing was lost.
    if (before)
      before.onclose = ({ code }) => {
        if (code !== ABNORMAL_CLOSURE && deafUntil === now) deafUntil = deafBefore;
      };
  }
  isOpen = true;
  openedAt = now;
  deafUntil = now;
  if (hasMissed) resync();
  hearing.emit();
}

function lose(connection: Connection) {
  close(connection);
  if (connection === successor) {
    successor = undefined;
    if (reportedAt >= connection.startedAt) return hearing.emit();
    // Neither the old one nor a new one: the user has to know.
    appStore().dispatch(appServerIsDown(true));
  }
  drop();
  current = successor;
  successor = undefined;
  if (!current) tryReconnect();
}

async function dial(connection: Connection) {
  const isWanted = () => connection === current || connection === successor;
  function whileWanted<E>(handle: (event: E) => void) {
    return (event: E) => {
      if (isWanted()) handle(event);
    };
  }

  function fail() {
    countError();
    lose(connection);
  }

  connection.timer = setTimeout(whileWanted(fail), OPENING_PATIENCE);
  try {
    const address = `${(await serverAddress()).replace("http", "ws")}/ws`;
    if (!isWanted()) return;
    const socket = new WebSocket(address, SUB_PROTOCOL);
    connection.socket = socket;
    socket.onopen = () => {
      // Phones open also what was closed before it was open.
      if (!isWanted()) return socket.close();
      clearTimeout(connection.timer);
      try {
        socket.send(ws_send_data("login", "", connection.token ?? NO_TOKEN));
      } catch {
        lose(connection);
        return;
      }
      connection.timer = setTimeout(whileWanted(listen), GREETING_PATIENCE, connection);
      appStore().dispatch(appServerIsDown(false));
    };
    socket.onerror = whileWanted(countError);
    socket.onclose = whileWanted(() => lose(connection));
    const hear = whileWanted((event: MessageEvent) => {
      if (typeof event.data !== "string") return;
      const isTrouble = event.data.includes("code=");
      if (!isTrouble) errorCount = 0;
      if (connection === current && isOpen) reportedAt = Date.now();
      // An expired session is refused here first: the reading renews it.
      else if (isTrouble) resync();
      else listen(connection);
      recieve_message(event, connection);
    });
    socket.onmessage = (event: MessageEvent) => {
      if (connection === predecessor) recieve_message(event, connection);
      else hear(event);
    };
  } catch {
    // An address that can't be read, or that is none, as a tester may type it.
    if (isWanted()) fail();
  }
}

async function open(token: string | undefined) {
  current = { token, startedAt: Date.now() };
  await dial(current);
}

/** Those beside the current one. */
function dropOthers() {
  const dropped = successor;
  successor = undefined;
  close(dropped);
  dropPredecessor();
}

/** Opens the channel for this session. A channel that it already has stays. */
export async function startSocket(token?: string) {
  errorCount = 0;
  if (current && (token === undefined || token === current.token)) return;
  clearTimeout(reconnectionTimer);
  dropOthers();
  // What happens between two channels is heard on neither, the arrival of this phone in a new account among it.
  if (current) drop();
  await open(token);
}

/** Opens a new channel beside one that looks open and may be dead. Where there is none it is opened now. */
export async function renewSocket() {
  if (!current) {
    clearTimeout(reconnectionTimer);
    await reconnect();
  } else if (isListening()) {
    successor = { token: current.token, startedAt: Date.now() };
    await dial(successor);
  }
}

/** Closes the channel for good: only startSocket opens it again. */
export function killSocket() {
  dropOthers();
  drop();
  cancelResync();
  hasMissed = false;
}

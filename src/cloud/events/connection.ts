import { appRefresh, appServerIsDown } from "@/store/actions";
import { appState, appStore } from "@/store/appStore";
import { getSessionId, serverAddress } from "../credentials";
import { recieve_message, ws_send_data } from "./frames";

interface Connection {
  token: string | undefined;
  socket?: WebSocket;
}

const SUB_PROTOCOL = "lws-mirror-protocol";
const NO_TOKEN = "nada";
const MAX_ERRORS = 10;
const RECONNECTION_DELAY = 1000;
/** Between attempts once the server counts as down. */
const PATIENT_DELAY = 30_000;
const RESYNC_SPACING = 10_000;

/** The one connection that counts: what any other still reports is ignored. */
let current: Connection | undefined;
let isOpen = false;
/** Devices were read before the channel was there: what changed in between was heard by nobody. */
let hasMissed = false;
let errorCount = 0;
let reconnectionTimer: ReturnType<typeof setTimeout> | undefined;
let resyncTimer: ReturnType<typeof setTimeout> | undefined;
let lastResync = Number.NEGATIVE_INFINITY;

/** Whether what devices report arrives. */
export const isListening = () => isOpen;

/** Told after each reading of the home, which is repeated once the channel opens too late for it. */
export function noteReading() {
  hasMissed = !isOpen;
}

function countError() {
  errorCount += 1;
  if (errorCount === MAX_ERRORS) appStore().dispatch(appServerIsDown(true));
}

/** Reads again what changed unheard, but doesn't reload the whole home each time a shaky channel drops. */
function resync() {
  clearTimeout(resyncTimer);
  resyncTimer = setTimeout(
    () => {
      lastResync = performance.now();
      appStore().dispatch(appRefresh());
    },
    Math.max(0, lastResync + RESYNC_SPACING - performance.now()),
  );
}

function drop(): WebSocket | undefined {
  clearTimeout(reconnectionTimer);
  clearTimeout(resyncTimer);
  const socket = current?.socket;
  current = undefined;
  isOpen = false;
  return socket;
}

function tryReconnect() {
  const { user, network } = appState();
  if (!user.loggedIn || !network.isInternetReachable) return;
  const delay = errorCount < MAX_ERRORS ? RECONNECTION_DELAY : PATIENT_DELAY;
  reconnectionTimer = setTimeout(async () => {
    const token = await getSessionId();
    const isStillWanted = !current && appState().user.loggedIn;
    if (token && isStillWanted) await open(token, resync);
  }, delay);
}

async function open(token: string | undefined, onReady?: () => void) {
  const connection: Connection = { token };
  current = connection;

  function whileCurrent<E>(handle: (event: E) => void) {
    return (event: E) => {
      if (current === connection) handle(event);
    };
  }

  function lose() {
    drop();
    tryReconnect();
  }

  try {
    const address = `${(await serverAddress()).replace("http", "ws")}/ws`;
    if (current !== connection) return;
    const socket = new WebSocket(address, SUB_PROTOCOL);
    connection.socket = socket;
    socket.onopen = whileCurrent(() => {
      try {
        socket.send(ws_send_data("login", "", token ?? NO_TOKEN));
      } catch {
        lose();
        socket.close();
        return;
      }
      isOpen = true;
      appStore().dispatch(appServerIsDown(false));
      if (hasMissed) resync();
      else onReady?.();
      hasMissed = false;
    });
    socket.onerror = whileCurrent(countError);
    socket.onclose = whileCurrent(lose);
    socket.onmessage = whileCurrent((event: MessageEvent) => {
      if (typeof event.data !== "string") return;
      if (!event.data.includes("code=")) errorCount = 0;
      recieve_message(event);
    });
  } catch {
    if (current !== connection) return;
    // An address that can't be read, or that is none, as a tester may type it.
    countError();
    lose();
  }
}

/** Opens the channel for this session. A channel that it already has stays. */
export async function startSocket(token?: string) {
  errorCount = 0;
  if (current && (token === undefined || token === current.token)) return;
  // What happens between two channels is heard on neither, the arrival of this phone in a new account among it.
  const onReady = current && resync;
  drop()?.close();
  await open(token, onReady);
}

/** Closes the channel for good: only startSocket opens it again. */
export function killSocket() {
  drop()?.close();
}

import { appPresence } from "@/platform/appPresence";
import { network } from "@/platform/network";
import { isListening, lastReport, renewSocket } from "./connection";
import { doorEvents } from "./doorEvents";

const MINUTE = 60_000;
const FIRST_SILENCE = 5 * MINUTE;
const LONGEST_PAUSE = 30 * MINUTE;
/** How often to look whether a call has ended, in ms: until then its channel isn't replaced. */
const CALL_PAUSE = 5000;

let lastRenewal = Number.NEGATIVE_INFINITY;
let planned: ReturnType<typeof setTimeout> | undefined;

/**
 * Replaces a channel that may be dead: after a change of network it may look open and bring nothing any more. At most
 * once a minute, and never during a call.
 */
export function doubtChannel() {
  clearTimeout(planned);
  if (isListening()) {
    // A clock that was set back must not delay the new channel for more than a minute.
    const spacing = Math.min(lastRenewal + MINUTE - Date.now(), MINUTE);
    const wait = doorEvents.isHeard() ? CALL_PAUSE : spacing;
    if (wait > 0) {
      planned = setTimeout(doubtChannel, wait);
      return;
    }
    lastRenewal = Date.now();
  }
  renewSocket();
}

/**
 * Doubts the channel when it is silent. A home in which nothing happens is silent, too: the longer the silence,
 * the less often the channel is doubted.
 */
function watchSilence() {
  let patience = FIRST_SILENCE;
  const timer = setInterval(() => {
    const silence = Date.now() - lastReport();
    if (silence < FIRST_SILENCE) patience = FIRST_SILENCE;
    if (silence < patience || appPresence.current() !== "active") return;
    patience = silence + Math.min(silence, LONGEST_PAUSE);
    doubtChannel();
  }, MINUTE);
  return () => clearInterval(timer);
}

function watchNetwork() {
  let isStart = true;
  return network.subscribe(({ isInternetReachable }) => {
    if (!isStart && isInternetReachable) doubtChannel();
    isStart = false;
  });
}

/** Doubts the channel whenever the phone may have lost it unnoticed. Returns a function that ends this. */
export function watchChannel(): () => void {
  const stops = [
    appPresence.subscribe((state) => state === "active" && doubtChannel()),
    watchNetwork(),
    watchSilence(),
  ];
  return () => {
    for (const stop of stops) stop();
  };
}

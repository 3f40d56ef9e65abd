import { appPresence } from "@/platform/appPresence";
import { network } from "@/platform/network";
import type { NetworkReport } from "@/platform/network/types";
import { isListening, lastReport, renewSocket } from "./connection";
import { doorEvents } from "./doorEvents";

const MINUTE = 60_000;
const FIRST_SILENCE = 5 * MINUTE;
const LONGEST_PAUSE = 30 * MINUTE;
/** A call speaks over the channel: while there is one, its end is awaited. */
const CALL_PAUSE = 5000;

let lastRenewal = Number.NEGATIVE_INFINITY;
let planned: ReturnType<typeof setTimeout> | undefined;

/**
 * A phone that changes its network may keep a channel that looks open and says nothing any more. Whoever has reason to
 * doubt it gets a new one: at most once a minute, and never during a call.
 */
export function doubtChannel() {
  clearTimeout(planned);
  if (isListening()) {
    // A clock that was set back must not put it off for longer.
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

/** A home in which nothing happens is silent too: the longer it is, the less often it is doubted. */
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

/** What tells one network from another: phones also report each change of its strength. */
function markOf({ type, isInternetReachable, details }: NetworkReport) {
  const { ipAddress } = (details ?? {}) as { ipAddress?: string };
  return [type, isInternetReachable, ipAddress].join();
}

function watchNetwork() {
  let last: string | undefined;
  return network.subscribe((report) => {
    const mark = markOf(report);
    const hasChanged = last !== undefined && mark !== last;
    last = mark;
    if (hasChanged && report.isInternetReachable) doubtChannel();
  });
}

/** Doubts the channel whenever the phone may have lost it without a word. Answers what ends that. */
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

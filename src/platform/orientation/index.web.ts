import { phoneBridge } from "../web/phoneBridge";
import type { Orientation, ScreenOrientation } from "./types";

/** A browser's own window can't be turned, so there a lock only decides which orientation the app is told. */
let locked: Orientation | null = null;

function current(): Orientation {
  if (locked && !phoneBridge.state()) return locked;
  return window.innerWidth > window.innerHeight ? "landscape" : "portrait";
}

async function setLock(wanted: Orientation | null) {
  locked = wanted;
  if (phoneBridge.state()) phoneBridge.send({ type: "lock-orientation", orientation: wanted });
  else window.dispatchEvent(new Event("resize"));
}

export const orientation: ScreenOrientation = {
  current,
  lock: setLock,
  unlock: () => setLock(null),
  subscribe(listener) {
    let last = current();
    const report = () => {
      if (current() === last) return;
      last = current();
      listener(last);
    };
    window.addEventListener("resize", report);
    return () => window.removeEventListener("resize", report);
  },
};

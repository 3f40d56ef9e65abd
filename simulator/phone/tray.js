import { button, element } from "./element.js";

const BANNER_TIME = 6000;
/** How long a notification sounds, in ms. Android ends the sound earlier when the app takes the notification back. */
const SOUND_TIME = 5000;
/** How long a notification waits for its picture before it shows, in ms. The app's library for Android waits, too. */
const PICTURE_PATIENCE = 10_000;

async function fetchPicture(address) {
  const picture = element("img", { src: address, alt: "" });
  const patience = new Promise((resolve) => setTimeout(resolve, PICTURE_PATIENCE));
  await Promise.race([picture.decode().catch(() => undefined), patience]);
  return picture;
}

const seconds = (milliseconds) => `${Math.max(0, Math.ceil(milliseconds / 1000))} s`;

/** How long a notification has been there, how long it will stay, and what else the phone does with it. */
function timesOf({ showChronometer, timeoutAfter, fullScreen }, since, soundEnd) {
  const age = Date.now() - since;
  const clock = `${Math.floor(age / 60_000)}:${String(Math.floor(age / 1000) % 60).padStart(2, "0")}`;
  const texts = [
    Date.now() < soundEnd && "sounds",
    showChronometer && clock,
    timeoutAfter && `leaves in ${seconds(timeoutAfter - age)}`,
    fullScreen && "fills a locked screen",
  ];
  return texts.filter(Boolean).join(" · ");
}

const tray = document.querySelector("#tray");
const shown = new Map();

/** Calls `on(event, notification, actionId)` when the user presses or dismisses a notification, or its time is up. */
export function createTray(on) {
  function remove(id) {
    const known = shown.get(id);
    if (!known) return;
    clearTimeout(known.timer);
    clearInterval(known.ticking);
    known.card.remove();
    shown.delete(id);
  }

  function dismiss(notification) {
    remove(notification.id);
    on("dismissed", notification);
  }

  function card(notification, picture) {
    const { id, title, body, actions, isOngoing } = notification;
    const press = () => {
      if (!isOngoing) remove(id);
      on("pressed", notification, "default");
    };
    const message = button("", press, { className: "message" });
    message.append(element("strong", {}, title), element("span", {}, body));
    if (picture) message.append(picture);
    return element(
      "li",
      {},
      message,
      element("small", {}),
      element(
        "div",
        { className: "actions" },
        ...actions.map((action) => button(action.title, () => on("action", notification, action.id))),
        isOngoing ? null : button("Dismiss", () => dismiss(notification)),
      ),
    );
  }

  return {
    /** `asBanner`: it also shows over the app for a moment. */
    async show(notification, asBanner) {
      const picture = notification.picture && (await fetchPicture(notification.picture));
      const { card: before, soundEnd: heard = 0 } = shown.get(notification.id) ?? {};
      remove(notification.id);
      const timer = notification.timeoutAfter
        ? setTimeout(() => dismiss(notification), notification.timeoutAfter)
        : undefined;
      const made = card(notification, picture);
      const since = Date.now();
      const soundEnd = notification.isQuiet ? heard : since + SOUND_TIME;
      const tick = () => {
        made.querySelector("small").textContent = timesOf(notification, since, soundEnd);
      };
      tick();
      const { isOngoing } = notification;
      const ticking = setInterval(tick, 1000);
      shown.set(notification.id, { card: made, timer, ticking, soundEnd, isOngoing });
      tray.prepend(made);
      const wasBanner = before?.classList.contains("banner") ?? false;
      made.classList.toggle("banner", notification.isQuiet ? wasBanner : asBanner);
      // A call stays in sight for as long as it rings.
      if (!notification.fullScreen) setTimeout(() => made.classList.remove("banner"), BANNER_TIME);
    },
    remove,
    isShown: (id) => shown.has(id),
    clear() {
      for (const id of [...shown.keys()]) remove(id);
    },
    /** When the app ends, its calls end, and with them their notifications. */
    clearOngoing() {
      for (const [id, { isOngoing }] of [...shown]) if (isOngoing) remove(id);
    },
  };
}

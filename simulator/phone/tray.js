import { button, element } from "./element.js";

const BANNER_TIME = 6000;

const seconds = (milliseconds) => `${Math.max(0, Math.ceil(milliseconds / 1000))} s`;

/** How long a notification has been there, how long it will stay, and what else the phone does with it. */
function timesOf({ showChronometer, timeoutAfter, fullScreen }, since) {
  const age = Date.now() - since;
  const clock = `${Math.floor(age / 60_000)}:${String(Math.floor(age / 1000) % 60).padStart(2, "0")}`;
  const texts = [
    showChronometer && clock,
    timeoutAfter && `leaves in ${seconds(timeoutAfter - age)}`,
    fullScreen && "fills a locked screen",
  ];
  return texts.filter(Boolean).join(" · ");
}

const tray = document.querySelector("#tray");
const shown = new Map();

/** `on(event, notification, actionId)` is told what the user, or time, does to a notification. */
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

  function card(notification) {
    const { id, title, body, picture, actions } = notification;
    const press = () => {
      remove(id);
      on("pressed", notification, "default");
    };
    const message = button("", press, { className: "message" });
    message.append(element("strong", {}, title), element("span", {}, body));
    if (picture) message.append(element("img", { src: picture, alt: "" }));
    return element(
      "li",
      {},
      message,
      element("small", {}),
      element(
        "div",
        { className: "actions" },
        ...actions.map((action) => button(action.title, () => on("action", notification, action.id))),
        button("Dismiss", () => dismiss(notification)),
      ),
    );
  }

  return {
    /** `asBanner`: it also shows over the app for a moment. */
    show(notification, asBanner) {
      remove(notification.id);
      const timer = notification.timeoutAfter
        ? setTimeout(() => dismiss(notification), notification.timeoutAfter)
        : undefined;
      const made = card(notification);
      const since = Date.now();
      const tick = () => {
        made.querySelector("small").textContent = timesOf(notification, since);
      };
      tick();
      shown.set(notification.id, { card: made, timer, ticking: setInterval(tick, 1000) });
      tray.prepend(made);
      made.classList.toggle("banner", asBanner);
      // A call stays in sight for as long as it rings.
      if (!notification.fullScreen) setTimeout(() => made.classList.remove("banner"), BANNER_TIME);
    },
    remove,
    clear() {
      for (const id of [...shown.keys()]) remove(id);
    },
  };
}

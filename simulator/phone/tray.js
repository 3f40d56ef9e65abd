import { button, element } from "./element.js";

const BANNER_TIME = 6000;

const tray = document.querySelector("#tray");
const shown = new Map();

/** `on(event, notification, actionId)` is told what the user, or time, does to a notification. */
export function createTray(on) {
  function remove(id) {
    const known = shown.get(id);
    if (!known) return;
    clearTimeout(known.timer);
    known.card.remove();
    shown.delete(id);
  }

  function dismiss(notification) {
    remove(notification.id);
    on("dismissed", notification);
  }

  function card(notification) {
    const { id, title, body, picture, actions, ongoing } = notification;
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
      element(
        "div",
        { className: "actions" },
        ...actions.map((action) => button(action.title, () => on("action", notification, action.id))),
        ongoing ? null : button("Dismiss", () => dismiss(notification)),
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
      shown.set(notification.id, { card: made, timer });
      tray.prepend(made);
      made.classList.toggle("banner", asBanner);
      setTimeout(() => made.classList.remove("banner"), BANNER_TIME);
    },
    remove,
    clear() {
      for (const id of [...shown.keys()]) remove(id);
    },
  };
}

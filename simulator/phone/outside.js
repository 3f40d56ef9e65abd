import { app } from "./app.js";
import { button, element } from "./element.js";
import { isGranted, permissionNames, setPermission } from "./questions.js";

const sheet = document.querySelector("#outside");

const titles = {
  browser: "Browser",
  dialer: "Phone",
  mail: "Mail",
  store: "App store",
  "app-settings": "Settings: Kyvo",
  "bluetooth-settings": "Settings: Bluetooth",
  "wifi-settings": "Settings: Wi-Fi",
  "location-settings": "Settings: location",
  "full-screen-settings": "Settings: full-screen notifications",
};

function setting(text, checked, change) {
  const box = element("input", { type: "checkbox", checked, onchange: () => change(box.checked) });
  return element("label", {}, box, ` ${text}`);
}

const settings = {
  "app-settings": (onWithdrawal) =>
    permissionNames().map((name) =>
      setting(name.replace("-", " "), isGranted(name), (allowed) => {
        setPermission(name, allowed);
        // Called after the permission is stored, so the caller already finds it withdrawn.
        if (!allowed) onWithdrawal();
      }),
    ),
  "location-settings": () => [
    setting("Location", app.state.location, (location) => app.change({ location })),
  ],
  "full-screen-settings": () => [
    setting("Allow full-screen notifications", app.state.canFillScreen, (canFillScreen) =>
      app.change({ canFillScreen }),
    ),
  ],
  "wifi-settings": () => [setting("Network", app.state.online, (online) => app.change({ online }))],
  "bluetooth-settings": () => [
    setting("Bluetooth", app.state.bluetooth === "on", (on) => app.change({ bluetooth: on ? "on" : "off" })),
  ],
};

function mailOf(target) {
  const { pathname, searchParams } = new URL(target);
  // Only the path needs decoding, as `searchParams` decodes by itself. "mailto:someone?subject=Hi"
  // gives "To: someone", "Hi" and null; the null is filtered out before the sheet is filled.
  return [`To: ${decodeURIComponent(pathname)}`, searchParams.get("subject"), searchParams.get("body")];
}

function content(page, target, onWithdrawal) {
  // Settings pages come first because they may be opened without a `target`, which the other kinds
  // of page read.
  if (settings[page]) return settings[page](onWithdrawal);
  if (page === "mail") return mailOf(target).map((text) => text && element("p", {}, text));
  if (page === "dialer") return [element("p", { className: "number" }, target.replace("tel:", ""))];
  return [element("a", { href: target, target: "_blank", rel: "noopener" }, target)];
}

/** Shows what the phone would have opened in place of the app. */
export function showOutside(page, target, { onReturn, onWithdrawal }) {
  sheet.replaceChildren(
    element("h2", {}, titles[page]),
    ...content(page, target, onWithdrawal).filter(Boolean),
    button("Back to Kyvo", onReturn),
  );
  sheet.hidden = false;
}

export function hideOutside() {
  sheet.hidden = true;
}

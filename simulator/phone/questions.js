import { app } from "./app.js";
import { button, element } from "./element.js";

const permissionTexts = {
  location: "Allow Kyvo to access this phone's location?",
  "bluetooth-scan": "Allow Kyvo to find, connect to and determine the position of nearby devices?",
  "bluetooth-connect": "Allow Kyvo to connect to nearby devices?",
  notifications: "Allow Kyvo to send you notifications?",
  camera: "Allow Kyvo to take pictures and record video?",
  microphone: "Allow Kyvo to record audio?",
};

const dialog = document.querySelector("#question");
const granted = new Set();
/** What Android up to 11 asks for in place of each newer permission; null where it grants without asking. */
const olderNames = { "bluetooth-scan": "location", "bluetooth-connect": null, notifications: null };
const nameOf = (permission) =>
  app.state.androidVersion < 12 && permission in olderNames ? olderNames[permission] : permission;
/** The permissions that this phone's settings list. */
export const permissionNames = () => Object.keys(permissionTexts).filter((name) => nameOf(name) === name);
const refusals = new Map();

/** The last question. The next one is shown once this one is answered. */
let last = Promise.resolve();

function choose(texts, choices) {
  const shown = last.then(
    () =>
      new Promise((resolve) => {
        const buttons = choices.map(([text, answer]) =>
          button(text, () => {
            dialog.close();
            resolve(answer);
          }),
        );
        dialog.replaceChildren(...texts.map((text) => element("p", {}, text)), ...buttons);
        dialog.show();
      }),
  );
  last = shown;
  return shown;
}

/** Closes the questions of an app that has ended. */
export function dropQuestions() {
  last = Promise.resolve();
  dialog.close();
}

async function askPermission({ permission: wanted }) {
  if (isGranted(wanted)) return "granted";
  const permission = nameOf(wanted);
  const refused = refusals.get(permission) ?? 0;
  // After the second refusal the system does not ask again; the user can still allow it in the settings.
  if (refused >= 2) return "never-ask-again";
  const allowed = await choose(
    [permissionTexts[permission]],
    [
      ["Allow", true],
      ["Don't allow", false],
    ],
  );
  setPermission(permission, allowed);
  if (allowed) return "granted";
  refusals.set(permission, refused + 1);
  return refused === 0 ? "denied" : "never-ask-again";
}

const home = { latitude: 45.764, longitude: 4.8357 };
const wait = (delay) => new Promise((resolve) => setTimeout(resolve, delay));

async function findPosition({ patience }) {
  const speed = document.querySelector("#position").value;
  if (!granted.has("location")) return { reason: "refused" };
  if (!app.state.location) return { reason: "unavailable" };
  const delay = speed === "never" ? Number.POSITIVE_INFINITY : Number(speed);
  await wait(Math.min(delay, patience));
  return delay > patience ? { reason: "too-late" } : home;
}

async function enableBluetooth() {
  const allowed = await choose(
    ["Kyvo wants to turn on Bluetooth"],
    [
      ["Allow", true],
      ["Deny", false],
    ],
  );
  if (allowed) app.change({ bluetooth: "on" });
  return allowed;
}

export function isGranted(permission) {
  const name = nameOf(permission);
  return name === null || granted.has(name);
}
export const isRefused = (permission) => !isGranted(permission) && refusals.has(permission);

export function setPermission(permission, allowed) {
  if (!allowed) {
    granted.delete(permission);
    refusals.set(permission, refusals.get(permission) ?? 0);
    return;
  }
  granted.add(permission);
  refusals.delete(permission);
}

/** The answers to what the app asks the phone (PhoneQuestions in protocol/phone.ts). */
export const questions = {
  "permission-state": async ({ permission }) => isGranted(permission),
  permission: askPermission,
  position: findPosition,
  "enable-bluetooth": enableBluetooth,
};

import { app } from "./app.js";
import "./camera.js";
import { refreshHome } from "./home.js";
import { hideOutside, showOutside } from "./outside.js";
import { dropQuestions, isRefused, questions } from "./questions.js";
import { createTray } from "./tray.js";

const RECONNECT = 2000;
/** Pixels that the controls and the home need beside the phone, in a window of at least `WIDE`. */
const BESIDE = 600;
const WIDE = 900;

const find = (id) => document.querySelector(`#${id}`);
const phone = find("phone");

let held = "portrait";
let orientation = null;
/** What was in front when the phone was locked. */
let beforeLock = null;
/** Whether the window of a call is on top, even while the screen is dark. */
let isCallOnTop = false;
/** Maps what keeps the screen on, by the app's names for it, to whether it runs in the window of a call. */
const awake = new Map();
/** The notification that started the app. The phone keeps it while the app stands among the recent apps. */
let firstOpenedBy;

const isUpright = () => (orientation ?? held) === "portrait";
const keyboardHeight = () => (isUpright() ? 300 : 200);

function showKeyboard(isWanted) {
  const keyboard = isWanted ? keyboardHeight() : 0;
  find("keyboard").hidden = !isWanted;
  if (app.state.keyboard !== keyboard) app.change({ keyboard });
}

function showNote() {
  find("note").textContent = orientation && orientation !== held ? `The app stays in ${orientation}.` : "";
}

/** The screen keeps its size in pixels; a small window shows it smaller. */
function layOut() {
  const sides = find("size").value.split("x");
  const [width, height] = isUpright() ? sides : sides.toReversed();
  const room = window.innerWidth - (window.innerWidth >= WIDE ? BESIDE : 32);
  find("keyboard").style.height = `${keyboardHeight()}px`;
  const scale = Math.min(1, (window.innerHeight - 48) / height, room / width);
  for (const [name, value] of Object.entries({ width: `${width}px`, height: `${height}px`, scale })) {
    phone.style.setProperty(`--${name}`, value);
  }
  showNote();
}

/** `front` is what the screen shows: "app", "launcher", "outside", "lock" or "dark". A call counts as "app". */
function show(front, showsCall = false) {
  if (front !== "dark" && front !== "outside") isCallOnTop = showsCall;
  phone.dataset.front = front;
  delete phone.dataset.shade;
  if (front !== "outside") hideOutside();
  const foreground = front === "app";
  if (app.state.foreground !== foreground || app.state.showsCall !== showsCall) {
    app.change({ foreground, showsCall });
  }
}

function showLocked(isLocked) {
  find("lock").textContent = isLocked ? "Unlock the phone" : "Lock the phone";
}

function lock() {
  beforeLock = phone.dataset.front;
  show("lock");
  showLocked(true);
}

/** Nobody touches the phone until its screen goes dark. */
function leaveAlone() {
  const isKeptAwake = app.state.foreground && [...awake.values()].includes(app.state.showsCall);
  find("note").textContent = isKeptAwake ? "The app keeps the screen awake." : "";
  if (isKeptAwake || phone.dataset.front === "dark") return;
  beforeLock ??= phone.dataset.front;
  showLocked(true);
  show("dark");
}

const wake = () => (isCallOnTop ? show("app", true) : show("lock"));

function unlock() {
  const front = beforeLock;
  beforeLock = null;
  showLocked(false);
  // A call that is under way stays in front.
  if (!app.state.showsCall) show(front === "app" && !app.isRunning() ? "launcher" : front);
}

function openApp(openedBy) {
  beforeLock = null;
  showLocked(false);
  show("app");
  if (app.isRunning()) return;
  app.start(openedBy ?? firstOpenedBy);
  // Without `actionId`: when the phone starts the app again later, nobody presses the notification.
  firstOpenedBy = openedBy && { source: openedBy.source };
}

function endApp() {
  // Tells the app that it was left, before it ends.
  show(beforeLock ? "lock" : "launcher");
  endUnseen();
}

function endUnseen() {
  app.end();
  isCallOnTop = false;
  awake.clear();
  tray.clearOngoing();
  showKeyboard(false);
  orientation = null;
  layOut();
  dropQuestions();
}

const tray = createTray((event, notification, actionId) => {
  const { source, actions, opensCall } = notification;
  const opensApp = event === "pressed" || actions.find(({ id }) => id === actionId)?.launchesApp;
  if (!app.isRunning() && opensApp) {
    openApp({ source, actionId });
    return;
  }
  if (!app.isRunning()) app.start();
  const wasInFront = app.state.foreground;
  app.send({ type: "notification-event", event, source, actionId, wasInFront });
  if (opensCall) show("app", true);
  else if (opensApp) openApp();
});

function openOutside(page, target) {
  show("outside");
  const onReturn = () => (isCallOnTop ? show("app", true) : openApp());
  // Android ends an app from which it takes a permission.
  showOutside(page, target, { onReturn, onWithdrawal: endUnseen });
}

app.listen({
  open: ({ page, target }) => openOutside(page, target),
  "lock-orientation"(message) {
    orientation = message.orientation;
    layOut();
  },
  "status-icons"({ color }) {
    phone.dataset.icons = color;
  },
  keyboard: ({ isWanted }) => showKeyboard(isWanted),
  leave: () => show(beforeLock ? "lock" : "launcher"),
  "call-ended"() {
    isCallOnTop = false;
    if (app.state.showsCall) show(beforeLock ? "lock" : "launcher");
  },
  "keep-awake": ({ holder, isWanted }) => {
    if (isWanted) awake.set(holder, app.state.showsCall);
    else awake.delete(holder);
  },
  async notify({ notification }) {
    if (isRefused("notifications")) return;
    const isNews = !notification.isQuiet || !tray.isShown(notification.id);
    const fillsScreen = notification.fullScreen && isNews && beforeLock !== null && app.state.canFillScreen;
    await tray.show(notification, !fillsScreen);
    if (!fillsScreen) return;
    show("app", true);
    const { source } = notification;
    app.send({ type: "notification-event", event: "full-screen", source, wasInFront: false });
  },
  "cancel-notification": ({ id }) => tray.remove(id),
  "cancel-notifications": () => tray.clear(),
  async ask({ number, question, detail }) {
    const answer = question === "notification-shown" ? tray.isShown(detail.id) : questions[question](detail);
    app.send({ type: "answer", number, answer: await answer });
  },
});

function receive(message) {
  if (message.type === "home") refreshHome();
  if (message.type !== "push") return;
  // The system starts an app that was closed, without showing it, to hand it the message.
  if (!app.isRunning()) app.start();
  app.send(message);
}

function connect() {
  const socket = new WebSocket(`${location.origin.replace(/^http/, "ws")}/_phone`);
  socket.onopen = refreshHome;
  socket.onmessage = ({ data }) => receive(JSON.parse(data));
  socket.onclose = () => setTimeout(connect, RECONNECT);
}

find("launch").onclick = () => openApp();
find("unlock").onclick = unlock;
find("lock").onclick = () => (beforeLock ? unlock() : lock());
find("rest").onclick = leaveAlone;
find("wake").onclick = wake;
find("home").onclick = () => show(beforeLock ? "lock" : "launcher");
find("close").onclick = () => {
  firstOpenedBy = undefined;
  endApp();
};
find("reclaim").onclick = endApp;
find("settings").onclick = () => openOutside("app-settings");
find("back").onclick = () => {
  if (phone.dataset.front === "app") app.send({ type: "back" });
  else if (phone.dataset.front === "outside") openApp();
};
find("rotate").onclick = () => {
  held = held === "portrait" ? "landscape" : "portrait";
  layOut();
};
find("size").onchange = layOut;
find("shade").onclick = () => phone.toggleAttribute("data-shade");
find("online").onchange = ({ target }) => app.change({ online: target.checked });
find("mobile-data").onchange = ({ target }) => app.change({ mobileData: target.checked });
find("hide-name").onchange = ({ target }) => app.change({ networkName: target.checked ? "" : "Maison" });
find("bluetooth").onchange = ({ target }) => app.change({ bluetooth: target.checked ? "on" : "off" });
find("location").onchange = ({ target }) => app.change({ location: target.checked });
find("android").onchange = ({ target }) => app.change({ androidVersion: Number(target.value) });
find("headset").onchange = ({ target }) => app.change({ headset: target.checked });
find("full-screen").onchange = ({ target }) => app.change({ canFillScreen: target.checked });
find("language").onchange = ({ target }) => {
  const { foreground } = app.state;
  // To choose the phone's language, the user leaves the app for the phone's settings, and comes back.
  app.change({ languages: [target.value], foreground: false });
  app.change({ foreground });
};

app.onChange(({ online, bluetooth, location, canFillScreen }) => {
  find("full-screen").checked = canFillScreen;
  find("online").checked = online;
  find("bluetooth").checked = bluetooth === "on";
  find("location").checked = location;
});

const language = navigator.language.slice(0, 2);
const known = [...find("language").options].find(({ value }) => value.startsWith(language));
if (known) find("language").value = known.value;
app.change({ languages: [find("language").value] });

setInterval(() => {
  for (const clock of phone.querySelectorAll("time")) {
    clock.textContent = new Date().toTimeString().slice(0, 5);
  }
}, 1000);
window.addEventListener("resize", layOut);
layOut();
connect();
openApp();

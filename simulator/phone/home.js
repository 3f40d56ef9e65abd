/*
 * Draws the simulated home from JSON read under `/_sim/`, and posts what its buttons do back
 * there. For each list, a reading becomes plain rows of key, text, detail and actions, which
 * `update` compares with the rows on the page. Devices and boards are read when `refreshHome` is
 * called, mails by timer, and Wi-Fi passwords once at load. A press redraws nothing itself: its
 * effect shows with a later reading.
 */
import { button, element } from "./element.js";

const MAIL_CHECK = 3000;

const lists = {
  callers: document.querySelector("#callers"),
  devices: document.querySelector("#devices"),
  boards: document.querySelector("#boards"),
  mails: document.querySelector("#mails"),
};

const read = async (name) => (await fetch(`/_sim/${name}`)).json();

function tell(name, body) {
  return fetch(`/_sim/${name}`, {
    method: "POST",
    headers: { "content-type": "application/json" },
    body: JSON.stringify(body),
  });
}

/** Only rows whose content changed are drawn anew: a button must not vanish under the finger. */
function update(list, rows) {
  // `dataset` holds strings, so a key must be one too: a row with a number for its key would be
  // drawn anew each time.
  const present = new Map([...list.children].map((row) => [row.dataset.key, row]));
  const next = rows.map(({ key, text, detail, actions }) => {
    // A kept row also keeps its old handlers, and only their labels are compared. What a handler
    // sends must therefore follow from the key, the text, the detail or the label.
    const content = JSON.stringify([text, detail, actions.map(([label]) => label)]);
    const known = present.get(key);
    if (known?.dataset.content === content) return known;
    const row = element(
      "li",
      {},
      element("strong", {}, text),
      element("span", { title: detail }, detail),
      element("div", {}, ...actions.map(([label, act]) => button(label, act))),
    );
    Object.assign(row.dataset, { key, content });
    return row;
  });
  const isSame =
    next.length === list.children.length && next.every((row, index) => row === list.children[index]);
  // `replaceChildren` takes even kept rows out of the page for a moment, so it runs only when the
  // rows or their order changed.
  if (!isSame) list.replaceChildren(...next);
}

function deviceRow({ id, name, connected, statuses }, deeds) {
  // `ice` is left out: it holds what a door and a phone agree on for a call, which is very long.
  const states = statuses
    .filter(({ name }) => name !== "ice")
    .map((status) => `${status.name} ${status.value}`);
  return {
    key: String(id),
    text: name,
    detail: connected ? states.join(" · ") : "no power",
    actions: deeds.map((deed) => [deed, () => tell("deeds", { id, deed })]),
  };
}

function boardRow({ id, name, reachable, connected, sight, deeds, values }) {
  const script = (body) => () => tell(`boards/${encodeURIComponent(name)}`, body);
  const actions = [
    ...deeds.map((deed) => [deed, script({ deed })]),
    reachable
      ? ["cut its power", script({ reachable: false })]
      : ["give it power again", script({ reachable: true })],
    ...(connected ? [["walk away with the phone", script({ dropLink: true })]] : []),
  ];
  const link = connected ? "connected" : "waiting";
  // Empty parts drop out: a reachable board without a link, whose `b030` is "Maison" and whose
  // other parts are empty, reads "waiting · Wi-Fi Maison".
  const detail = [reachable ? link : "no power", values.b002, values.b030 && `Wi-Fi ${values.b030}`, sight];
  return { key: id, text: name, detail: detail.filter(Boolean).join(" · "), actions };
}

/** Customer service speaks to the account, not through a device. */
const assist = (state, title, body) => () =>
  tell("push", { data: { channel_id: "sav", state, title, body } });

const customerService = {
  key: "service",
  text: "Customer service",
  detail: "about access to the account",
  actions: [
    ["ask for access", assist("CREATED", "Customer service", "May we look into your account?")],
    ["withdraw the request", assist("CANCELED", "Customer service", "The intervention was canceled.")],
    ["finish the work", assist("TERMINATED", "Customer service", "Our intervention is over.")],
  ],
};

async function showHome() {
  // One failed reading rejects all three, and the lists stay as they were.
  const [records, deeds, boards] = await Promise.all(["records", "deeds", "boards"].map(read));
  const byId = new Map(records.map((record) => [record.id, record]));
  const rows = (devices) => devices.map((device) => deviceRow(byId.get(device.id), device.deeds));
  const isDoor = (device) => device.deeds.includes("ring");
  update(lists.callers, [...rows(deeds.filter(isDoor)), customerService]);
  update(lists.devices, rows(deeds.filter((device) => !isDoor(device))));
  update(lists.boards, boards.map(boardRow));
}

async function showMails() {
  const mails = await read("mail");
  // Keys are counted before the reversal: a third mail at the end gets key 2 and shows on top,
  // while rows 0 and 1 are kept.
  const rows = mails.map(({ to, code, purpose }, index) => ({
    key: String(index),
    text: code,
    detail: `${purpose}, to ${to}`,
    actions: [],
  }));
  update(lists.mails, rows.reverse());
}

/** Whoever connects a board to the Wi-Fi is asked for its password. */
async function showNetworks() {
  const networks = await read("networks");
  const known = networks
    .filter(({ password }) => password)
    .map(({ ssid, password }) => `${ssid}: ${password}`);
  document.querySelector("#networks").textContent = `Wi-Fi passwords: ${known.join(" · ")}`;
}

let showing = null;
let isStale = false;

/** Changes that come while the lists are read lead to one more reading. */
export async function refreshHome() {
  isStale = true;
  if (showing) return;
  while (isStale) {
    // Cleared before the reading begins, so that a call during it sets it again and the loop goes
    // round once more.
    isStale = false;
    showing = showHome();
    // A failure thrown from here would skip the reset of `showing`, and each later call would
    // return early.
    await showing.catch(() => undefined);
  }
  showing = null;
}

setInterval(() => showMails().catch(() => undefined), MAIL_CHECK);
showMails().catch(() => undefined);
showNetworks().catch(() => undefined);

/** What the store adds to a load and to a status event, as ratios that hold on any machine. */
import { createStore } from "redux";
import { normaliseRecords } from "@/cloud/loading/normaliseRecords";
import type { ServerObject } from "@/records/types";
import { plainAction } from "@/store/actions";
import { rootReducer } from "@/store/reducers/rootReducer";
import type { AppStore } from "@/store/types";

const CLOUD = "https://cloud.kyvo.example/services/velta/my";
const ROUNDS = 100;
const EVENTS = 2000;

function homeOf(count: number): string {
  const objects = Array.from({ length: count }, (_, at): ServerObject => {
    const id = 480000 + at * 3;
    return {
      id,
      uri: `${CLOUD}/objects/${id}`,
      name: `Device ${at}`,
      realName: `light/2ch/${id.toString(16).padStart(16, "0")}`,
      className: "Light",
      typeName: ["KavelaLight", "KavelaPlugIn", "KavelaHeater"][at % 3],
      eventId: `/event/io/kavela/light/2ch/${id}/`,
      gw: { uri: `${CLOUD}/gateways/7` },
      room: { uri: `${CLOUD}/rooms/${at % 12}` },
      categories: [{ uri: `${CLOUD}/categories/1` }],
      connected: true,
      created: 1700000000000,
      flags: { hidden: false, renamed: true },
      traits: ["OnOff", "Brightness"],
      actions: ["ON", "OFF", "LEVEL"].map((name) => ({ name, mArgs: [{ name: "level", value: "" }] })),
      parameters: ["delay", "mode", "scene"].map((name) => ({ name, value: "1" })),
      statusImages: [{ status: "status", iconSet: "light_on_off" }],
      statuses: ["status", "level", "present", "power", "version", "rssi"].map((name) => ({
        name,
        value: "0",
        time: 1700000000000,
      })),
    };
  });
  return JSON.stringify(objects);
}

function fill(store: AppStore, text: string) {
  const gateways = { 7: "gw" };
  const normalised = normaliseRecords(store, JSON.parse(text), gateways);
  store.dispatch(plainAction("OBJECTS::FILL", { ...normalised, gatewaysById: gateways }));
}

function timeOf(run: () => void): number {
  const start = performance.now();
  run();
  return performance.now() - start;
}

const median = (values: number[]) => values.sort((a, b) => a - b)[values.length >> 1] ?? 0;

/** Runs both in turn, so that a busy machine slows both alike, and takes the median of each. */
function compare(subject: () => void, measure: () => void): { subject: number; measure: number } {
  const times = Array.from({ length: ROUNDS }, () => [timeOf(subject), timeOf(measure)] as const);
  return {
    subject: median(times.map(([time]) => time)),
    measure: median(times.map(([, time]) => time)),
  };
}

/** A run of status events, each for the next device. */
function eventsIn(count: number): () => void {
  const store = createStore(rootReducer);
  fill(store, homeOf(count));
  const { loaded } = store.getState().objects;
  return () => {
    for (let event = 0; event < EVENTS; event += 1) {
      const value = { level: String(event) };
      store.dispatch(plainAction("DEBOUNCED_UPDATE", { objectId: loaded[event % count], value }));
    }
  };
}

const text = homeOf(1000);
const load = compare(
  () => fill(createStore(rootReducer), text),
  () => JSON.parse(text),
);
const events = compare(eventsIn(1000), eventsIn(10));
const perEvent = (time: number) => `${((time * 1000) / EVENTS).toFixed(2)} µs`;

console.log(
  `Loading 1,000 records: ${(load.subject / load.measure).toFixed(2)} times JSON.parse of their text`,
  `(${load.subject.toFixed(2)} ms against ${load.measure.toFixed(2)} ms)`,
);
console.log(
  `One status event in the store: ${(events.subject / events.measure).toFixed(2)} times as long with 1,000 devices as with 10`,
  `(${perEvent(events.subject)} against ${perEvent(events.measure)})`,
);

import { deviceOfTask, readDescription } from "@/records/taskDescription";
import type { GatewayMap, ServerObject, StoredObject } from "@/records/types";
import { type ActionOf, type AppAction, plainAction, updateStatuses } from "@/store/actions";
import { getObjectByEventName } from "@/store/selectors";
import type { AppDispatch, AppMiddleware } from "@/store/types";
import { doorEvents } from "../events/doorEvents";
import { arrivals } from "../loading/arrivals";
import { normaliseRecords } from "../loading/normaliseRecords";
import { createStatusDebounce } from "./statusDebounce";

/** A door phone's signalling can't wait: it is passed on at once, under the kind of message that it is. */
function signallingUpdate(objectId: number, text: string): ActionOf<"OBJECT::UPDATE::STATUSES"> | undefined {
  try {
    const statusName = JSON.parse(text)?.type === "answer" ? "answer" : "ice";
    return updateStatuses(objectId, { [statusName]: text });
  } catch {
    return undefined;
  }
}

/** Tells the device that a new task acts on. */
function linkTask(task: StoredObject, dispatch: AppDispatch) {
  const { scenarioId } = readDescription(task.description);
  if (!scenarioId) return;
  dispatch(
    plainAction("OBJECT::UPDATE::PROPERTY", {
      objectId: deviceOfTask(task.name),
      property: "tasks",
      value: [{ taskName: task.name, schedulerTaskId: task.id, scenarioId }],
      append: true,
    }),
  );
}

export const objectsiMiddleware: AppMiddleware = (store) => (next) => {
  const { dispatch, getState } = store;
  const debounceStatus = createStatusDebounce(getState, next);

  /** Reads announced records, but for those that have been deleted since. */
  function take(records: ServerObject[], gateways?: GatewayMap) {
    const present = records.filter((record) => !arrivals.isGone(record));
    arrivals.records(present);
    return normaliseRecords(store, present, gateways);
  }

  function load({ objects, gateways }: ActionOf<"OBJECTS:GET">["payload"]) {
    arrivals.forgetGone();
    const normalised = normaliseRecords(store, objects, gateways);
    dispatch(plainAction("OBJECTS::FILL", { ...normalised, gatewaysById: gateways }));
    dispatch(plainAction("OBJECTS::RELOAD", { status: false }));
    dispatch(plainAction("APP_REFRESH_NEEDED", false));
  }

  function add(payload: ActionOf<"OBJECT::ADD">["payload"]) {
    if (!("datas" in payload)) return next(plainAction("OBJECT::ADD", payload));
    const normalised = take(payload.datas, payload.gateways);
    const result = next(plainAction("OBJECT::ADD", normalised));
    const [onlyId, ...others] = normalised.loaded;
    const record = onlyId === undefined || others.length ? undefined : normalised.entities.objects?.[onlyId];
    if (record?.typeName === "SchedulerTask") linkTask(record, dispatch);
    else if (record) next(plainAction("OBJECT::PAIRING::BT", record));
    return result;
  }

  return (incoming) => {
    const action = incoming as AppAction;
    switch (action.type) {
      case "OBJECT::UPDATE::FROM::WEBSOCKET": {
        const { objectEventId, statusName, value } = action.payload;
        const objectId = getObjectByEventName(getState(), objectEventId);
        if (objectId === undefined) {
          arrivals.early(action);
          return undefined;
        }
        arrivals.status(objectId, statusName, value);
        if (statusName !== "ice") return debounceStatus(objectId, statusName, value);
        const update = signallingUpdate(objectId, value);
        if (!update) return undefined;
        const result = next(update);
        doorEvents.tell(objectId, value);
        return result;
      }
      case "OBJECT::UPDATE::PROPERTY::FROM::WEBSOCKET": {
        const objectId = getObjectByEventName(getState(), action.payload.objectEventId);
        if (objectId === undefined) arrivals.early(action);
        else arrivals.connection(objectId, action.payload.value);
        return next(action);
      }
      case "OBJECT::DELETE":
        arrivals.deletion(action.payload.objectId);
        arrivals.keepGone(action.payload.objectId);
        return next(action);
      case "OBJECTS:GET":
        return load(action.payload);
      case "OBJECT::ADD":
        return add(action.payload);
      case "OBJECTS::REPLACE": {
        const { removed } = action.payload;
        if (!("datas" in action.payload)) return next(action);
        for (const id of removed) arrivals.deletion(id);
        const added = take(action.payload.datas);
        return next(plainAction("OBJECTS::REPLACE", { removed, added }));
      }
      default:
        return next(action);
    }
  };
};

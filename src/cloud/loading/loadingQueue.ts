import { idOfUri, toRecordId } from "@/records/recordId";
import { deviceOfTask, readDescription } from "@/records/taskDescription";
import type { AnyId, GatewayMap, RecordId, ServerObject, StoredObject } from "@/records/types";
import { plainAction, updateRDependencies, updateStatus } from "@/store/actions";
import { appState, appStore } from "@/store/appStore";
import { getObjectById } from "@/store/selectors";
import type { AppDispatch, AppStore } from "@/store/types";
import { pause } from "@/timing";
import { codeOf, succeeded } from "../results";
import { watchSignOut } from "../session/signOuts";
import { arrivals } from "./arrivals";
import { developmentObjects } from "./developmentObjects";
import { normaliseRecords } from "./normaliseRecords";
import { getGateways, getObject } from "./reading";

const MAX_RETRIES = 3;
const RETRY_DELAY = 2000;
/** Temporary tasks of the platform's own applications. */
const IGNORED_SCRIPT = "NivetApplication_";
const SCHEDULE_TASK = "Task-Schedule-";

/** What a load comes to for a record that the store shall not hold. */
const IGNORED = "ignored";

/** The error code of a failed load, the mark of an ignored record, or nothing. */
type LoadOutcome = number | typeof IGNORED | undefined;

const waiting = new Set<RecordId>();
const retryCounts = new Map<RecordId, number>();
const retryTimers = new Map<RecordId, ReturnType<typeof setTimeout>>();
/** The last question about each record that was answered. */
const lastReads = new Map<RecordId, number>();
let reads = 0;
let isBusy = false;
/** How many read for themselves what is being announced. */
let readers = 0;

const isIgnored = ({ description }: ServerObject) =>
  String(readDescription(description).scriptname).includes(IGNORED_SCRIPT);

export function dispatchToNormalizeAndAdd(
  datas: ServerObject[],
  dispatch: AppDispatch,
  gateways: GatewayMap,
) {
  dispatch(plainAction("OBJECT::ADD", { datas, gateways }));
}

/** Screens of the device that a schedule acts on read its tasks again when this status changes. */
function announceTask({ name }: ServerObject, dispatch: AppDispatch) {
  if (!name?.includes(SCHEDULE_TASK)) return;
  dispatch(updateStatus(deviceOfTask(name), "needRefresh", Date.now()));
}

async function load(id: RecordId, dispatch: AppDispatch): Promise<LoadOutcome> {
  const hasSignedOut = watchSignOut();
  const result = await getObject(id);
  if (!succeeded(result)) return codeOf(result);
  const record = result.res?.data?.resource;
  if (!record || isIgnored(record)) return IGNORED;
  const gateways = await getGateways();
  if (!waiting.has(id) || hasSignedOut()) return IGNORED;
  dispatchToNormalizeAndAdd([record], dispatch, gateways);
  announceTask(record, dispatch);
  return undefined;
}

function retryLater(id: RecordId, dispatch: AppDispatch) {
  const count = retryCounts.get(id) ?? 0;
  if (count >= MAX_RETRIES) {
    retryCounts.delete(id);
    return;
  }
  retryCounts.set(id, count + 1);
  // The next one to arrive takes a lone record along.
  if (waiting.size === 0) waiting.add(id);
  retryTimers.set(id, setTimeout(addObjectAction, RETRY_DELAY, id, dispatch));
}

/** Loads one record into the store. Records load one at a time, in the order in which they were asked for. */
export async function addObjectAction(recordId: AnyId, dispatch: AppDispatch): Promise<LoadOutcome> {
  const id = toRecordId(recordId);
  if (id === undefined || getObjectById(appState(), id)) return undefined;
  waiting.add(id);
  if (isBusy || readers > 0) return undefined;

  isBusy = true;
  let isWanted = true;
  const outcome = await load(id, dispatch).finally(() => {
    isWanted = waiting.delete(id);
    isBusy = false;
  });
  const hasFailed = typeof outcome === "number";
  if (!hasFailed) {
    clearTimeout(retryTimers.get(id));
    retryCounts.delete(id);
  }

  const hasOthers = waiting.size > 0;
  if (hasFailed && isWanted) retryLater(id, dispatch);
  if (hasOthers) loadNext(dispatch);
  return outcome;
}

function loadNext(dispatch: AppDispatch) {
  for (const id of waiting) if (getObjectById(appState(), id)) waiting.delete(id);
  const [next] = waiting;
  if (next !== undefined) addObjectAction(next, dispatch);
}

/** Has announced records wait for work that creates many and reads them at once: one by one they cost far more. */
export async function readingTogether<T>(work: () => Promise<T>): Promise<T> {
  readers += 1;
  try {
    return await work();
  } finally {
    readers -= 1;
    if (readers === 0) loadNext(appStore().dispatch);
  }
}

/** Drops a record that was deleted before it was loaded. */
export function dropObjectAction(id: RecordId) {
  waiting.delete(id);
  clearTimeout(retryTimers.get(id));
}

/** Tells the members of a group that they belong to it, and those that it has lost that they don't. */
function updateMembers({ id, components: members = [] }: StoredObject, store: AppStore) {
  const before = getObjectById(store.getState(), id)?.components ?? [];
  const added = members.filter((member) => {
    const groups = getObjectById(store.getState(), member)?.rDependencies?.groups ?? [];
    return !groups.some(({ uri }) => idOfUri(uri) === String(id));
  });
  const removed = before.filter((member) => !members.includes(member));
  if (added.length || removed.length) store.dispatch(updateRDependencies(added, removed, id, "groups"));
}

function updateStore(id: RecordId, resource: ServerObject, store: AppStore) {
  arrivals.records([resource]);
  const { entities, objectsVisible } = normaliseRecords(store, [resource]);
  const value = entities.objects?.[id];
  if (!value) return;
  if (value.typeName === "composite") {
    const first = getObjectById(store.getState(), value.components?.[0]);
    if (first) value.uniType = first.typeName;
    updateMembers(value, store);
  }
  store.dispatch(plainAction("OBJECT::UPDATE", { id, value, objectsVisible }));
}

/** Reads a stored record again. Records that the store doesn't hold are left alone. */
export async function refreshObjectAction(recordId: AnyId, store: AppStore): Promise<true | undefined> {
  const id = getObjectById(store.getState(), recordId)?.id;
  if (id === undefined) return true;
  await readRecord(id);
  return undefined;
}

/** Reads a record that the cloud says has changed: one missed change would stay unseen until the next full load. */
export async function followChange(id: RecordId) {
  const hasSignedOut = watchSignOut();
  for (let retries = 0; retries <= MAX_RETRIES; retries += 1) {
    const isKnown = getObjectById(appState(), id) !== undefined;
    if (!isKnown || hasSignedOut() || (await readRecord(id))) return;
    await pause(RETRY_DELAY);
  }
}

/**
 * For a device that was just added and set up: the event channel may not have told of its record yet, or others are
 * loaded before it.
 */
export async function refreshOrAddObject(id: RecordId) {
  const record = await readRecord(id);
  if (record) showRecord(record);
  else await addObjectAction(id, appStore().dispatch);
}

/** A record as the cloud has it by now, if it says so. The store takes it over, where it knows the device. */
export async function readRecord(id: RecordId, timeoutMs?: number): Promise<ServerObject | undefined> {
  reads += 1;
  const read = reads;
  const result = await getObject(id, timeoutMs);
  const record = succeeded(result) ? result.res?.data?.resource : undefined;
  // On slow lines an answer may come after that to a later question.
  if (record && read > (lastReads.get(id) ?? 0)) {
    lastReads.set(id, read);
    refreshObjectAfterExecute(id, record, appStore());
  }
  return record;
}

/** Replaces a stored record by one in hand, such as the answer to an action. */
export function refreshObjectAfterExecute(
  recordId: AnyId,
  resource: ServerObject | undefined,
  store: AppStore,
) {
  const id = getObjectById(store.getState(), recordId)?.id;
  if (id !== undefined && resource) updateStore(id, resource, store);
}

/** Puts a record in hand into the store, such as one that was just created: its announcement may take a while. */
export function showRecord(record: ServerObject) {
  const store = appStore();
  if (getObjectById(store.getState(), record.id)) updateStore(record.id, record, store);
  else dispatchToNormalizeAndAdd([record], store.dispatch, store.getState().objects.gatewaysById);
}

/** Adds the demo record to the list of a tester. */
export async function addDevObjects(dispatch: AppDispatch) {
  const gateways = await getGateways();
  dispatchToNormalizeAndAdd(
    developmentObjects.map(({ resource }) => resource),
    dispatch,
    gateways,
  );
}

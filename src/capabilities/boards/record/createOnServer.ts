import { Api } from "@/cloud/Api";
import { repeatLost } from "@/cloud/commands/createOnce";
import type { ServiceResult } from "@/cloud/results";
import { codeOf, succeeded } from "@/cloud/results";
import type { RecordId, StoredObject } from "@/records/types";
import { getObjectById, getObjectsByRealName } from "@/store/selectors";
import type { AppStore } from "@/store/types";
import { boardAddressOf } from "./boardAddress";
import { installedModel } from "./boardModel";
import { onboardingStatuses } from "./onboardingStatuses";

/** How the record of a board begins that isn't a gate motor's. */
export interface RecordForm {
  typeName: string;
  realName: (boardId: string) => string;
  name: string;
}

interface BoardIdentity {
  boardId: string;
  macAddress: string;
  bleMacAddress?: string;
  form?: RecordForm;
  subType?: string;
  givenName?: string | null;
  /** Kept on the record, so that the app can tell the board's model while the cloud can't. */
  statusesToAdd?: { board_firmware: string; board_model: string };
}

/** How far the creation of one board's record has come: a repetition does what is missing, and nothing twice. */
export interface CreationProgress {
  id?: RecordId;
  /** What the record is called. */
  name?: string;
  /** The cloud was asked and didn't answer, or failed: it may have the record all the same. */
  isUncertain?: boolean;
  written?: string[];
}

const automaticName = () => `Gate_auto_named_${Math.ceil(Math.random() * 10_000_000)}`;

/** The server names a record after its board: "io/kavela/gate/swing/<board id>". */
async function findRecord(boardId: string, store: AppStore): Promise<StoredObject | undefined> {
  const { errCode } = await Api.getObjects();
  if (errCode !== 200) return undefined;
  const names = Object.entries(getObjectsByRealName(store.getState()));
  const id = names.find(([realName]) => realName.split("/").pop() === boardId)?.[1];
  return getObjectById(store.getState(), id);
}

/** Set while a board is installed whose record the cloud doesn't follow up as it does a gate motor's. */
const INSTALLING = "__user_installing";

/**
 * Whether the installation that created this record was broken off. The next one completes it. The mark of a board that
 * is online was only never taken away: the app was closed, or the cloud busy.
 */
export const isBrokenOff = ({ statusDictionary = {}, connected }: StoredObject) =>
  statusDictionary[onboardingStatuses.STATUS_NAME] === onboardingStatuses.ON_BOARDING ||
  (statusDictionary[INSTALLING] === "1" && !connected);

/** Once a board is online, its installation can't be broken off any more. */
export async function endInstallation({ id, statusDictionary = {} }: StoredObject) {
  if (statusDictionary[INSTALLING] === "1") await Api.addStatus(id, INSTALLING, "0");
}

/** Without them, nothing finds the record's board, or tells what it is. */
function hasItsStatuses({ statusDictionary: statuses = {} }: StoredObject): boolean {
  return Boolean(boardAddressOf(statuses) && (installedModel(statuses) || statuses.board_model));
}

async function createRecord(
  board: BoardIdentity,
  store: AppStore,
  progress: CreationProgress,
): Promise<ServiceResult> {
  const { form, boardId, subType } = board;
  const name = board.givenName || automaticName();
  const result = await Api.createObject({
    typeName: form?.typeName ?? "io/kavela",
    realName: form?.realName(boardId) ?? { id: boardId, type: "gate", subtype: subType },
    parameters: [{ name: "mac_address", value: board.macAddress }],
    name,
  });
  if (succeeded(result)) {
    progress.name = name;
    return result;
  }
  const code = codeOf(result);
  if (result && result.errMsg === "object_exists") {
    const record = await findRecord(board.boardId, store);
    if (!record) return { errCode: -1, errMsg: "" };
    const isOurs = progress.isUncertain || isBrokenOff(record) || !hasItsStatuses(record);
    progress.name = record.name;
    return isOurs ? { errCode: 200, id: record.id } : result;
  }
  progress.isUncertain ||= code === -1 || code >= 500;
  return result;
}

/**
 * Creates a board's record, then keeps on it what finds the board again over Bluetooth. Gives the first answer that
 * isn't a success, else one with the record's id.
 */
export async function createOnServer(
  board: BoardIdentity,
  store: AppStore,
  progress: CreationProgress = {},
): Promise<ServiceResult> {
  let result: ServiceResult = { errCode: 200, id: progress.id };
  if (progress.id === undefined) {
    result = await repeatLost(() => createRecord(board, store, progress));
    if (!succeeded(result) || result.id === undefined) return result;
    progress.id = result.id;
  }
  // Whoever went back may have chosen another name since.
  if (board.givenName && board.givenName !== progress.name) {
    result = await Api.renameObject(progress.id, board.givenName);
    if (!succeeded(result)) return result;
    progress.name = board.givenName;
  }
  const statuses = [
    [INSTALLING, board.form && "1"],
    ["android_peripheralId", board.bleMacAddress],
    ["base_infos", board.statusesToAdd && JSON.stringify(board.statusesToAdd)],
  ] as const;
  progress.written ??= [];
  for (const [name, value] of statuses) {
    if (!value || progress.written.includes(name)) continue;
    result = await Api.addStatus(progress.id, name, value);
    if (!succeeded(result)) return result;
    progress.written.push(name);
  }
  return { ...result, id: progress.id };
}

import { Api } from "@/cloud/Api";
import type { ServiceResult } from "@/cloud/results";
import { codeOf, succeeded } from "@/cloud/results";
import type { RecordId } from "@/records/types";
import { getObjectsByRealName } from "@/store/selectors";
import type { AppStore } from "@/store/types";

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
  /** The cloud was asked and didn't answer, or failed: it may have the record all the same. */
  isUncertain?: boolean;
  written?: string[];
}

const automaticName = () => `Gate_auto_named_${Math.ceil(Math.random() * 10_000_000)}`;

/** The server names a record after its board: "io/kavela/gate/swing/<board id>". */
async function findRecord(boardId: string, store: AppStore): Promise<ServiceResult> {
  const { errCode } = await Api.getObjects();
  const names = Object.entries(getObjectsByRealName(store.getState()));
  const id = names.find(([realName]) => realName.split("/").pop() === boardId)?.[1];
  return errCode === 200 && id !== undefined ? { errCode: 200, id } : { errCode: -1 };
}

async function createRecord(
  board: BoardIdentity,
  store: AppStore,
  progress: CreationProgress,
): Promise<ServiceResult> {
  const { form, boardId, subType } = board;
  const result = await Api.createObject({
    typeName: form?.typeName ?? "io/kavela",
    realName: form?.realName(boardId) ?? { id: boardId, type: "gate", subtype: subType },
    parameters: [{ name: "mac_address", value: board.macAddress }],
    name: board.givenName || automaticName(),
  });
  if (succeeded(result)) return result;
  const isOurs = progress.isUncertain && result && result.errMsg === "object_exists";
  const code = codeOf(result);
  progress.isUncertain ||= code === -1 || code >= 500;
  return isOurs ? findRecord(board.boardId, store) : result;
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
    result = await createRecord(board, store, progress);
    if (!succeeded(result) || result.id === undefined) return result;
    progress.id = result.id;
  }
  const statuses = [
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

import { Api } from "@/cloud/Api";
import { type Answer, createOnce } from "@/cloud/commands/createOnce";
import { succeeded } from "@/cloud/results";
import type { RecordId, StoredObject } from "@/records/types";
import { appState } from "@/store/appStore";
import { getObjectById, getObjectsByRealName } from "@/store/selectors";
import { automaticName } from "./automaticName";
import { boardAddressOf } from "./boardAddress";
import { installedModel } from "./boardModel";
import { INSTALLING, isHalfInstalled, NEVER_LEARNT } from "./onboardingStatuses";

/** How the record of a board that doesn't drive a gate differs. */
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

/** Removes the mark of an unfinished installation from the record of a board that is online. */
export async function endInstallation({ id, statusDictionary = {} }: StoredObject) {
  if (statusDictionary[INSTALLING] === "1") await Api.addStatus(id, INSTALLING, "0");
}

/** Returns whether the record names its board's address and model, without which the app can't find the board again. */
function hasItsStatuses({ statusDictionary: statuses = {} }: StoredObject): boolean {
  return Boolean(boardAddressOf(statuses) && (installedModel(statuses) || statuses.board_model));
}

/** Adds the missing statuses by which the app finds the record's board again over Bluetooth. */
async function complete(id: RecordId, { form, bleMacAddress, statusesToAdd }: BoardIdentity) {
  const { statusDictionary: known = {} } = getObjectById(appState(), id) ?? {};
  const statuses = {
    // Only sets a missing mark: a later step may have set it to "0".
    [form ? INSTALLING : NEVER_LEARNT]: known[form ? INSTALLING : NEVER_LEARNT] ?? "1",
    __user_android_peripheralId: bleMacAddress,
    __user_base_infos: statusesToAdd && JSON.stringify(statusesToAdd),
  };
  for (const [name, value] of Object.entries(statuses)) {
    if (!value || known[name] === value) continue;
    const result = await Api.addStatus(id, name, value);
    if (!succeeded(result)) return result;
  }
  return { errCode: 200 };
}

/** Creates a board's record, or completes `madeBefore`, the one that this wizard has already created. */
export function createOnServer(board: BoardIdentity, madeBefore?: RecordId): Promise<Answer> {
  const { form, boardId, givenName } = board;
  return createOnce({
    subject: `board ${boardId}`,
    madeBefore,
    name: givenName || undefined,
    send: () =>
      Api.createObject({
        typeName: form?.typeName ?? "io/kavela",
        realName: form?.realName(boardId) ?? { id: boardId, type: "gate", subtype: board.subType },
        parameters: [{ name: "mac_address", value: board.macAddress }],
        name: givenName || automaticName(),
      }),
    find(state) {
      // The cloud names a record after its board: "io/kavela/gate/swing/<board id>".
      const names = Object.entries(getObjectsByRealName(state));
      const id = names.find(([realName]) => realName.split("/").pop() === boardId)?.[1];
      const record = getObjectById(state, id);
      return record && (isHalfInstalled(record) || !hasItsStatuses(record)) ? record : undefined;
    },
    takesOver: true,
    complete: (id) => complete(id, board),
  });
}

import { deleteKey, getKey, setKey } from "@/cloud/credentials";
import type { ScriptAction } from "@/device/tasks/types";
import type { AnyId, RecordId, ServerObject } from "@/records/types";
import { appState } from "@/store/appStore";
import { inTurn } from "./inTurn";

/** A device's task before a save took it apart; nothing where there was none. */
export interface TaskRepair {
  kind: "task";
  objectId: AnyId;
  taskName: string;
  scenarioName: string;
  task?: ServerObject;
  taskId?: RecordId;
  script?: ScriptAction[];
  /** Scenarios of saves that failed, and of repairs that were cut short. */
  abandoned: readonly AnyId[];
}

/** A programme that another one was to replace. */
export interface ProgrammeRepair {
  kind: "programme";
  objectId: AnyId;
  old: readonly { id: RecordId }[];
  newNames: readonly string[];
  /** The server has said what it made of the new tasks: none of them can come later. */
  isAnswered?: boolean;
}

/** A programme whose tasks were to be switched, one after the other. */
export interface SwitchRepair {
  kind: "switch";
  objectId: RecordId;
  /** As all of them shall be. */
  isActivated: boolean;
}

/** Tasks that were ordered without an answer, and given up: the cloud may still create them. */
export interface LateTasks {
  kind: "late";
  objectId: AnyId;
  taskNames: readonly string[];
  /** What a single task would run, which no longer exists. The tasks of a programme have none. */
  scenarioId?: AnyId;
  givenUpAt: number;
}

export type Repair = TaskRepair | ProgrammeRepair | SwitchRepair | LateTasks;

/** What is under way, by subject. */
type Repairs = Record<string, Repair>;

const entryOf = (accountId: number) => `repairs_${accountId}`;

export const getRepairs = (accountId: number) => getKey<Repairs>(entryOf(accountId));

/** A phone that can't store it still saves. */
const change = async (edit: (repairs: Repairs) => void) => {
  const { id, userId } = appState().user;
  const account = id ?? userId;
  // Nobody would take it up: the user has signed out meanwhile.
  if (account < 0) return;
  const entry = entryOf(account);
  await inTurn(entry, async () => {
    const repairs = (await getKey<Repairs>(entry)) ?? {};
    edit(repairs);
    await (Object.keys(repairs).length ? setKey(entry, repairs) : deleteKey(entry));
  }).catch(() => undefined);
};

/**
 * Keeps on the phone what a change is about to take apart, until it is whole again: the app may be closed in between,
 * and whoever opens it next finds the schedule as it was.
 */
export const keepRepair = (subject: AnyId, repair: Repair) =>
  change((repairs) => {
    repairs[subject] = repair;
  });

export const dropRepair = (subject: AnyId) =>
  change((repairs) => {
    delete repairs[subject];
  });

import type { AnyId, RecordId } from "@/records/types";
import { appState } from "@/store/appStore";
import { getObjectById } from "@/store/selectors";

/** All whom a command reaches: a device, or a group with its members. */
export const withMembers = (id: AnyId): RecordId[] =>
  [id, ...(getObjectById(appState(), id)?.components ?? [])].map(Number);

import { emptyMap, overlay } from "@/records/serverMap";
import type { RecordId } from "@/records/types";

type IdLists = Record<string, RecordId[]>;

/** Appends the ids of each list to the list of the same name. */
export function appendIds(lists: IdLists, added: IdLists): IdLists {
  const appended = overlay(lists, undefined);
  for (const [name, ids] of Object.entries(added)) appended[name] = [...(appended[name] ?? []), ...ids];
  return appended;
}

/** Lists an id under a name, once. */
export function listId(lists: IdLists, name: string, id: RecordId): IdLists {
  return lists[name]?.includes(id) ? lists : appendIds(lists, { [name]: [id] });
}

export function withoutId(index: Record<string, RecordId>, id: RecordId): Record<string, RecordId> {
  const rest = emptyMap<RecordId>();
  for (const key of Object.keys(index)) if (index[key] !== id) rest[key] = index[key] as RecordId;
  return rest;
}

export function withoutIdInLists(lists: IdLists, id: RecordId): IdLists {
  const rest = emptyMap<RecordId[]>();
  for (const [name, ids] of Object.entries(lists)) {
    rest[name] = ids.includes(id) ? ids.filter((listed) => listed !== id) : ids;
  }
  return rest;
}

import { emptyMap, overlay } from "@/records/serverMap";
import type { RecordId } from "@/records/types";

type IdLists = Record<string, RecordId[]>;

/** Appends the ids of each list to the list of the same name. */
export function appendIds(lists: IdLists, added: IdLists): IdLists {
  const appended = overlay(lists, undefined);
  for (const [name, ids] of Object.entries(added)) appended[name] = [...(appended[name] ?? []), ...ids];
  return appended;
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

/** Makes an index find an id only under the names in `now`. If `now` is empty, the index stays as it is. */
export function reindex(index: Record<string, RecordId>, id: RecordId, now: Record<string, RecordId> = {}) {
  const names = Object.keys(now);
  const isKept = names.every((name) => index[name] === id);
  const held = Object.keys(index).filter((name) => index[name] === id);
  if (!names.length || (isKept && held.length === names.length)) return index;
  return overlay(withoutId(index, id), now);
}

/** Does for lists what `reindex` does for an index. An id keeps its place in the lists where it stays. */
export function relist(lists: IdLists, id: RecordId, now: IdLists = {}): IdLists {
  const names = Object.keys(now);
  const held = Object.keys(lists).filter((name) => lists[name]?.includes(id));
  const left = held.filter((name) => !now[name]);
  const joined = names.filter((name) => !held.includes(name));
  if (!names.length || !(left.length + joined.length)) return lists;
  const changed = overlay(lists, undefined);
  for (const name of left) changed[name] = (lists[name] ?? []).filter((listed) => listed !== id);
  for (const name of joined) changed[name] = [...(lists[name] ?? []), id];
  return changed;
}

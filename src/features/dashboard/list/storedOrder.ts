import { useCallback, useEffect, useRef, useState } from "react";
import { getOrderedList, setOrderedList } from "@/cloud/credentials";
import type { RecordId } from "@/records/types";

/** What a list does with the order when its devices change. */
export type MergeOrder = (stored: RecordId[], ids: RecordId[]) => RecordId[];

/** New ids stand first, ids that are no longer present stay in the order. */
export function addNewIds(stored: RecordId[], ids: RecordId[]): RecordId[] {
  const known = new Set(stored);
  return [...ids.filter((id) => !known.has(id)), ...stored];
}

/** New ids stand first, ids that are no longer present leave the order. */
export function followIds(stored: RecordId[], ids: RecordId[]): RecordId[] {
  const present = new Set(ids);
  return addNewIds(
    stored.filter((id) => present.has(id)),
    ids,
  );
}

async function readOrder(listId: string): Promise<RecordId[]> {
  const stored: unknown = await getOrderedList(listId).catch(() => undefined);
  return Array.isArray(stored) ? stored.filter((id) => typeof id === "number") : [];
}

function storeOrder(listId: string, ids: RecordId[]) {
  setOrderedList(listId, ids).catch(() => undefined);
}

/** The devices of a list in the order that the user gave them on this phone. */
export function useStoredOrder(listId: string, ids: RecordId[], merge: MergeOrder) {
  const [shown, setShown] = useState<RecordId[]>([]);
  const order = useRef<RecordId[] | undefined>(undefined);

  useEffect(() => {
    // A sign-out empties the list too: the order has to outlive it.
    if (!ids.length) return setShown(ids);
    let isCurrent = true;
    const update = (stored: RecordId[]) => {
      if (!isCurrent) return;
      const merged = merge(stored, ids);
      const present = new Set(ids);
      order.current = merged;
      setShown(merged.filter((id) => present.has(id)));
      storeOrder(listId, merged);
    };
    if (order.current) update(order.current);
    else readOrder(listId).then(update);
    return () => {
      isCurrent = false;
    };
  }, [listId, ids, merge]);

  const reorder = useCallback(
    (ids: RecordId[]) => {
      order.current = ids;
      setShown(ids);
      storeOrder(listId, ids);
    },
    [listId],
  );
  return { shown, reorder };
}

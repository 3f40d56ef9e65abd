import { useCallback, useEffect, useRef, useState } from "react";
import { getOrderedList, setOrderedList } from "@/cloud/credentials";
import type { RecordId } from "@/records/types";

/**
 * Puts new ids first. Stored ids that are missing in `ids` keep their place: a load may have failed, or another account
 * may be signed in for a while.
 */
export function addNewIds(stored: RecordId[], ids: RecordId[]): RecordId[] {
  const known = new Set(stored);
  return [...ids.filter((id) => !known.has(id)), ...stored];
}

/** Puts the ids that are present into a new order. Absent ones keep their place. */
export function reorderPresent(stored: RecordId[], ids: RecordId[]): RecordId[] {
  const present = new Set(ids);
  const next = ids.values();
  return stored.map((id) => (present.has(id) ? (next.next().value ?? id) : id));
}

async function readOrder(listId: string): Promise<RecordId[]> {
  const stored: unknown = await getOrderedList(listId).catch(() => undefined);
  return Array.isArray(stored) ? stored.filter((id) => typeof id === "number") : [];
}

function keepPresent(order: RecordId[], ids: RecordId[]): RecordId[] {
  const present = new Set(ids);
  return order.filter((id) => present.has(id));
}

/** The devices of a list in the order that the user gave them on this phone. */
export function useStoredOrder(listId: string, ids: RecordId[]) {
  /** `undefined` until the order has been read. */
  const [shown, setShown] = useState<RecordId[]>();
  const order = useRef<RecordId[] | undefined>(undefined);

  useEffect(() => {
    let isCurrent = true;
    const update = (stored: RecordId[]) => {
      if (!isCurrent) return;
      const merged = addNewIds(stored, ids);
      order.current = merged;
      setShown(keepPresent(merged, ids));
      setOrderedList(listId, merged);
    };
    if (order.current) update(order.current);
    else readOrder(listId).then(update);
    return () => {
      isCurrent = false;
    };
  }, [listId, ids]);

  /** `held`: the devices that were shown when the user raised one of them, in their new order. */
  const reorder = useCallback(
    (held: RecordId[]) => {
      order.current = reorderPresent(order.current ?? held, held);
      setShown(keepPresent(order.current, ids));
      setOrderedList(listId, order.current);
    },
    [listId, ids],
  );
  // When a list gets its first devices, their order isn't known yet.
  const isPlaced = shown?.length || !ids.length;
  return { shown: isPlaced ? shown : undefined, reorder };
}

import { useState } from "react";
import {
  confirmNewRange,
  copyDay,
  deleteRange,
  type HeatingRange,
  updateRanges,
} from "@/capabilities/scheduling";
import { findEntry } from "@/config/findEntry";
import { heaterFamilyPrograms } from "@/config/products";
import type { RecordId } from "@/records/types";
import { useHeater } from "../useHeater";

/** One day of a programme while it is edited. The stored week changes only when the day is saved. */
export function useDayEdits(itemId: RecordId, type: string, dayId: number) {
  const { scheduleDatas, saveDay } = useHeater(itemId);
  const [edits, setEdits] = useState<HeatingRange[]>();
  /** The edits that are on their way to the server. */
  const [sent, setSent] = useState<HeatingRange[]>();
  const defaultMode = findEntry(heaterFamilyPrograms, type)?.default ?? "off";
  const ranges = edits ?? scheduleDatas?.[dayId] ?? [];

  const save = async () => {
    if (!edits || edits === sent) return;
    setSent(edits);
    const isSaved = await saveDay(type, dayId, edits);
    // What was edited meanwhile is still to be saved.
    if (isSaved) setEdits((latest) => (latest === edits ? undefined : latest));
    setSent((latest) => (latest === edits ? undefined : latest));
  };

  return {
    ranges,
    defaultMode,
    isModified: edits !== undefined,
    isSaving: edits !== undefined && edits === sent,
    /** Puts a range where it now belongs; a re-timed one, named by its place, leaves its old hours. */
    update: (range: HeatingRange, retimed?: number) =>
      setEdits(updateRanges(ranges, range, defaultMode, retimed)),
    remove: (index: number) => setEdits(deleteRange(ranges, index, defaultMode)),
    add: (range: HeatingRange) => setEdits(confirmNewRange(ranges, range, defaultMode)),
    /** Takes the ranges of a day as it was saved last. */
    apply: (sourceDay: number) => setEdits(copyDay(scheduleDatas?.[sourceDay])),
    cancel: () => setEdits(undefined),
    save,
  };
}

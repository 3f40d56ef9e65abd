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
  /** The edits that are on their way to the cloud. */
  const [sent, setSent] = useState<HeatingRange[]>();
  const defaultMode = findEntry(heaterFamilyPrograms, type)?.default ?? "off";
  const ranges = edits ?? scheduleDatas?.[dayId] ?? [];

  const save = async () => {
    if (!edits || edits === sent) return;
    setSent(edits);
    const isSaved = await saveDay(type, dayId, edits);
    // Keeps edits that were made during the save: they are still to be saved.
    if (isSaved) setEdits((latest) => (latest === edits ? undefined : latest));
    setSent((latest) => (latest === edits ? undefined : latest));
  };

  return {
    ranges,
    defaultMode,
    isModified: edits !== undefined,
    isSaving: edits !== undefined && edits === sent,
    /** Inserts a changed range. `retimed`: the range's old index, if its start or end was changed. */
    update: (range: HeatingRange, retimed?: number) =>
      setEdits(updateRanges(ranges, range, defaultMode, retimed)),
    remove: (index: number) => setEdits(deleteRange(ranges, index, defaultMode)),
    add: (range: HeatingRange) => setEdits(confirmNewRange(ranges, range, defaultMode)),
    /** Copies the ranges of a day, as they were last saved. */
    apply: (sourceDay: number) => setEdits(copyDay(scheduleDatas?.[sourceDay])),
    cancel: () => setEdits(undefined),
    save,
  };
}

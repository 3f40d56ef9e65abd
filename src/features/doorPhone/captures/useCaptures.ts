import { useFocusEffect } from "@react-navigation/native";
import { useCallback, useEffectEvent } from "react";
import { Api } from "@/cloud/Api";
import { succeeded } from "@/cloud/results";
import type { RecordId } from "@/records/types";
import { useReading } from "@/shell/useReading";
import { formatFilesCollection, type StoredFile, sortCaptures } from "./archive";

/** After how many ms the captures are loaded again: a film reaches the cloud some time after its call. */
const UPLOAD_TIMES = [3000, 15_000, 30_000, 60_000];

/** What a door phone has recorded, the newest first. */
export function useCaptures(itemId: RecordId) {
  const reading = useReading(async () => {
    const result = await Api.getObjectFiles(itemId);
    return succeeded(result) ? sortCaptures(formatFilesCollection(result.res as StoredFile[])) : undefined;
  });
  const lookLate = useEffectEvent(reading.lookAgain);
  useFocusEffect(
    useCallback(() => {
      const timers = UPLOAD_TIMES.map((time) => setTimeout(() => lookLate(), time));
      return () => timers.forEach(clearTimeout);
    }, []),
  );
  return { captures: reading.value, isFailed: reading.isFailed, load: reading.load };
}

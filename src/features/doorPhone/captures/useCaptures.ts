import { Api } from "@/cloud/Api";
import { succeeded } from "@/cloud/results";
import type { RecordId } from "@/records/types";
import { useReading } from "@/shell/useReading";
import { formatFilesCollection, type StoredFile, sortCaptures } from "./archive";

/** What a door phone has recorded, the newest first. */
export function useCaptures(itemId: RecordId) {
  const { value: captures, ...reading } = useReading(async () => {
    const result = await Api.getObjectFiles(itemId);
    return succeeded(result) ? sortCaptures(formatFilesCollection(result.res as StoredFile[])) : undefined;
  });
  return { captures, ...reading };
}

import { useCallback, useRef, useState } from "react";
import { Api } from "@/cloud/Api";
import { succeeded } from "@/cloud/results";
import type { RecordId } from "@/records/types";
import { type ArchiveCapture, formatFilesCollection, type StoredFile, sortCaptures } from "./archive";

/** What a door phone has recorded, the newest first, once `load` has fetched it. */
export function useCaptures(itemId: RecordId) {
  const [captures, setCaptures] = useState<ArchiveCapture[]>();
  const [isFailed, setFailed] = useState(false);
  const wanted = useRef<object>(null);

  const load = useCallback(async () => {
    const request = {};
    wanted.current = request;
    setFailed(false);
    const result = await Api.getObjectFiles(itemId);
    if (wanted.current !== request) return;
    if (succeeded(result)) setCaptures(sortCaptures(formatFilesCollection(result.res as StoredFile[])));
    else setFailed(true);
  }, [itemId]);

  return { captures, isFailed, load };
}

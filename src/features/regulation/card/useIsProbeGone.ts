import { useEffect, useState } from "react";
import { Api } from "@/cloud/Api";
import { toRecordId } from "@/records/recordId";
import { useAppSelector } from "@/store/hooks";
import { getObjectById } from "@/store/selectors";

/**
 * Whether a regulation's probe was deleted. A probe that the app doesn't know may still exist, so the cloud is asked.
 */
export function useIsProbeGone(probeId: unknown): boolean {
  const probe = toRecordId(probeId);
  const isMissing = useAppSelector((state) => probe !== undefined && !getObjectById(state, probe));
  const [isGone, setGone] = useState(false);
  useEffect(() => {
    if (!isMissing || probe === undefined) return undefined;
    let isCurrent = true;
    // While this phone is deleting the probe, the cloud still has it.
    const ask = async () => Api.wasDeleted(probe) || (await Api.unlessDeleted(probe)) === undefined;
    ask().then((answer) => isCurrent && setGone(answer));
    return () => {
      isCurrent = false;
    };
  }, [probe, isMissing]);
  return isMissing && isGone;
}

import { useEffect, useState } from "react";
import { useIsGone } from "@/device/page/LeaveWhenGone";
import { AUTO_LEARN_NEEDED } from "@/records/autoLearnNeeded";
import { toRecordId } from "@/records/recordId";
import { useAppSelector } from "@/store/hooks";
import { getObjectById } from "@/store/selectors";
import type { AlertWatchProps } from "../pushKinds";

/** Removes a gate's alert once the gate is gone, or has done the self-learning that the alert asked for. */
export function FaultWatch({ message, timestamp, onOver }: AlertWatchProps) {
  const gate = toRecordId(message.objectId);
  const isGone = useIsGone(gate);
  const fault = useAppSelector((state) => getObjectById(state, gate)?.statusDictionary.board_error);
  const isReported = String(fault) === AUTO_LEARN_NEEDED;
  // The alert may be here before the gate's own report.
  const [wasReported, setWasReported] = useState(false);
  if (isReported && !wasReported) setWasReported(true);
  const isLearnt = String(message.errorId) === AUTO_LEARN_NEEDED && wasReported && !isReported;
  useEffect(() => {
    if (isGone || isLearnt) onOver(timestamp);
  }, [isGone, isLearnt, onOver, timestamp]);
  return null;
}

import { useIsFocused } from "@react-navigation/native";
import { useEffect, useState } from "react";
import type { RecordId } from "@/records/types";
import { useLeaveWizard } from "@/shell/navigation/useLeaveWizard";
import { useAppSelector } from "@/store/hooks";
import { getObjectById } from "@/store/selectors";

/** Closes a page that would take a second payment, once the door bell has been paid for on any phone. */
export function useLeaveWhenPaid(objectId: RecordId | undefined) {
  const goHome = useLeaveWizard();
  const isFocused = useIsFocused();
  const bell = useAppSelector((state) => getObjectById(state, objectId));
  const isDue = bell?.flags?.disabled;
  const [wasDue, setWasDue] = useState(false);
  if (isDue && !wasDue) setWasDue(true);
  const isPaid = wasDue && !isDue && bell !== undefined;
  useEffect(() => {
    if (isPaid && isFocused) goHome();
  }, [isPaid, isFocused, goHome]);
}

import { useMemo } from "react";
import type { AnyId, StatusDictionary } from "@/records/types";
import { useAppGlobal } from "@/shell/AppContext";
import { Assets } from "./statusImages";

export function useStatuses(itemId: AnyId, dictionary: StatusDictionary = {}, typeName?: string) {
  const { getObjectMapped } = useAppGlobal();
  const { status, forcedStatus } = dictionary;
  const shownType = typeName && getObjectMapped(typeName);

  // biome-ignore lint/correctness/useExhaustiveDependencies: a forced status changes the pictures too
  const activeStatusesImages = useMemo(
    () => Assets.getStatusesIcons(itemId, status, shownType),
    [itemId, status, forcedStatus, shownType],
  );
  return { activeStatusesImages };
}

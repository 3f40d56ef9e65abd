import { useMemo } from "react";
import type { AnyId, StatusDictionary } from "@/cloud/types";
import { useAppGlobal } from "../contexts/AppContext";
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

import { useMemo } from "react";
import type { AnyId, StatusDictionary } from "@/records/types";
import { useAppGlobal } from "@/shell/AppContext";
import { Assets } from "./statusImages";

export function useStatuses(itemId: AnyId, dictionary: StatusDictionary = {}, typeName?: string) {
  const { getObjectMapped } = useAppGlobal();
  const { status } = dictionary;
  const shownType = typeName && getObjectMapped(typeName);

  const activeStatusesImages = useMemo(
    () => Assets.getStatusesIcons(itemId, status, shownType),
    [itemId, status, shownType],
  );
  return { activeStatusesImages };
}

import { useEffect, useRef } from "react";
import { Api } from "@/cloud/Api";
import { succeeded } from "@/cloud/results";
import type { RecordId } from "@/records/types";
import { useAppSelector } from "@/store/hooks";
import { getObjectsByTypeName } from "@/store/selectors";

/**
 * A home has one city: while several weather objects are listed, the oldest goes. Answers how to let all go that are
 * listed now, for a new one that may be listed only after the user has left.
 */
export function useSingleWeatherObject() {
  const ids = useAppSelector((state) => getObjectsByTypeName(state, "WeatherSupport"));
  const leaving = useRef(new Set<RecordId>());

  const remove = async (id: RecordId) => {
    if (leaving.current.has(id)) return;
    leaving.current.add(id);
    if (!succeeded(await Api.deleteObject(id))) leaving.current.delete(id);
  };

  // biome-ignore lint/correctness/useExhaustiveDependencies: only a change of the list counts.
  useEffect(() => {
    const [oldest, ...others] = ids;
    if (oldest !== undefined && others.length) remove(oldest);
  }, [ids]);

  return () => {
    for (const id of ids) remove(id);
  };
}

import { useCallback } from "react";
import { Api } from "@/cloud/Api";
import { orAfter } from "@/timing";
import { useAppGlobal } from "./AppContext";
import { type ObjectsMap, readObjectsMap } from "./objectsMap";

/** How long the devices wait for the cloud's map of types, in ms. After that, they are shown by the built-in map. */
const MAP_PATIENCE = 2000;

/** Resolves to whether the cloud's own map of types is known. */
async function learnTypes(setObjectsMap: (map: ObjectsMap) => void): Promise<boolean> {
  const map = await readObjectsMap();
  if (map) setObjectsMap(map);
  return map !== undefined;
}

/** Loads the home of an account that has just been entered, and with it the cloud's map of types. */
export function useFirstLoad(): () => Promise<void> {
  const { setObjectsMap } = useAppGlobal();
  return useCallback(async () => {
    const learning = learnTypes(setObjectsMap);
    await Api.loadFirst(orAfter(MAP_PATIENCE, learning));
    learning.then((isKnown) => isKnown || learnTypes(setObjectsMap));
  }, [setObjectsMap]);
}

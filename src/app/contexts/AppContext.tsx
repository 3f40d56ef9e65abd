import { createContext, type ReactNode, useContext, useMemo, useState } from "react";
import { findEntry } from "@/config/findEntry";
import { fallbackObjectsMap } from "../distantConfig";

/** Tells under which application type the devices of a server type are shown. */
export interface ObjectsMap {
  products?: Record<string, { mapTo?: string } | undefined>;
}

interface AppGlobals {
  isVideoFullscreen: boolean;
  setVideoFullscreen: (flag: boolean) => void;
  getObjectsMap: () => ObjectsMap;
  setObjectsMap: (map: ObjectsMap) => void;
  getObjectMapped: (typeName: string) => string;
}

const AppContext = createContext<AppGlobals | null>(null);

export function mapObjectType(map: ObjectsMap, typeName: string): string {
  return findEntry(map.products ?? {}, typeName)?.mapTo ?? typeName;
}

export function AppContextProvider({ children }: { children: ReactNode }) {
  const [isVideoFullscreen, setVideoFullscreen] = useState(false);
  const [objectsMap, setObjectsMap] = useState(fallbackObjectsMap);

  const globals = useMemo<AppGlobals>(
    () => ({
      isVideoFullscreen,
      setVideoFullscreen,
      getObjectsMap: () => objectsMap,
      setObjectsMap,
      getObjectMapped: (typeName) => mapObjectType(objectsMap, typeName),
    }),
    [isVideoFullscreen, objectsMap],
  );
  return <AppContext.Provider value={globals}>{children}</AppContext.Provider>;
}

export function useAppGlobal(): AppGlobals {
  const globals = useContext(AppContext);
  if (!globals) throw new Error("useAppGlobal needs an AppContextProvider above it");
  return globals;
}

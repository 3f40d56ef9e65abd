import { createContext, type ReactNode, useContext, useMemo, useState } from "react";
import { fallbackObjectsMap, mapObjectType, type ObjectsMap } from "./objectsMap";

interface AppGlobals {
  isVideoFullscreen: boolean;
  setVideoFullscreen: (flag: boolean) => void;
  getObjectsMap: () => ObjectsMap;
  setObjectsMap: (map: ObjectsMap) => void;
  getObjectMapped: (typeName: string) => string;
}

const AppContext = createContext<AppGlobals | null>(null);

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

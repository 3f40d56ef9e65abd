import type { ReactNode } from "react";
import { StyleSheet } from "react-native";
import { Hold, useIsHeld } from "../page/Hold";
import { Veiled } from "../page/Veiled";
import { LayersHere } from "./Layers";

export const openSheets = new Hold();

/** The app's pages, out of reach while a sheet lies over them, and the sheets. */
export function PagesBehindSheets({ children }: { children: ReactNode }) {
  return (
    <>
      <Veiled isVeiled={useIsHeld(openSheets)} style={styles.pages}>
        {children}
      </Veiled>
      <LayersHere />
    </>
  );
}

const styles = StyleSheet.create({ pages: { flex: 1 } });

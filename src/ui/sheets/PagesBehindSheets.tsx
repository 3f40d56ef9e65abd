import type { ReactNode } from "react";
import { StyleSheet } from "react-native";
import { Hold, useIsHeld } from "../page/Hold";
import { Veiled } from "../page/Veiled";
import { LayersHere } from "./Layers";

export const openSheets = new Hold();

/** The app's pages, and the sheets over them. While a sheet is open, the pages are out of reach. */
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

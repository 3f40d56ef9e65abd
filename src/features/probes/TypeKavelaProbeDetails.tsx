import { StyleSheet } from "react-native";
import { Graph } from "@/capabilities/measurements/pages";
import type { DetailsProps } from "@/device/contract";
import { WidgetWrapperInDetails } from "@/device/page/WidgetWrapperInDetails";
import { space } from "@/theme";
import { P } from "@/ui";
import { TypeKavelaProbe } from "./TypeKavelaProbe";

/** A probe's present readings, and its past measurements. */
export function TypeKavelaProbeDetails({ itemId }: DetailsProps) {
  return (
    <>
      <P centered style={styles.caption}>
        Kyvo Dev Component Details
      </P>
      <WidgetWrapperInDetails>
        <TypeKavelaProbe itemId={itemId} />
      </WidgetWrapperInDetails>
      <P centered style={styles.caption}>
        New Graph
      </P>
      <Graph objectId={itemId} />
    </>
  );
}

const styles = StyleSheet.create({
  caption: { marginVertical: space.s },
});

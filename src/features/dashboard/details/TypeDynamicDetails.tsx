import { StyleSheet, View } from "react-native";
import { findEntry } from "@/config/findEntry";
import type { DetailsProps } from "@/device/contract";
import { deviceTables } from "@/device/deviceTables";
import { TypeDefaultDetails } from "./TypeDefaultDetails";

/** The details page that `deviceTables` has for a device. */
export function TypeDynamicDetails(props: DetailsProps) {
  const Page = findEntry(deviceTables.details, props.typeName, props.className) ?? TypeDefaultDetails;
  return (
    <View style={styles.page}>
      <Page {...props} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: "transparent" },
});

import { StyleSheet, View } from "react-native";
import { objectDetails } from "../registry/details";
import type { DetailsProps } from "../registry/types";
import { TypeDefaultDetails } from "./TypeDefaultDetails";

/** The details page that the registry has for a device. */
export function TypeDynamicDetails(props: DetailsProps) {
  const key = [props.typeName, props.className].find(
    (name) => name !== undefined && Object.hasOwn(objectDetails, name),
  );
  const Page = (key && objectDetails[key]) || TypeDefaultDetails;
  return (
    <View style={styles.page}>
      <Page {...props} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: "transparent" },
});

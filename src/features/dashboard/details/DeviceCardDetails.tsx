import { StyleSheet, View } from "react-native";
import { useObject } from "@/device/useObject";
import type { RecordId } from "@/records/types";
import { CardBody } from "../card/CardBody";

/** The device's card, as it stands on the dashboard. */
export function DeviceCardDetails({ itemId }: { itemId: RecordId }) {
  const uObject = useObject(itemId);
  if (!uObject.objectDatas) return null;
  return (
    <View style={styles.page}>
      <CardBody itemId={itemId} uObject={uObject} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flexGrow: 1, paddingTop: 24, backgroundColor: "white" },
});

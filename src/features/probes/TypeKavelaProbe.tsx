import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { useObject } from "@/device/useObject";
import { presentStatuses } from "@/records/presentStatuses";
import type { RecordId, StoredObject } from "@/records/types";
import { readingText } from "@/ui";
import { Reading } from "./Reading";

/**
 * Returns a reading as text. In place of a faulty reading it returns the one before, unless the probe is out of reach.
 */
function useReadingText(name: string, probe?: StoredObject): string {
  const [shown, setShown] = useState("--");
  const statuses = presentStatuses(probe);
  const text = readingText(statuses?.[name], statuses && shown);
  if (text !== shown) setShown(text);
  return text;
}

/** A probe's temperature and humidity. */
export function TypeKavelaProbe({ itemId }: { itemId: RecordId }) {
  const { widgetReferenceDatas: probe } = useObject(itemId);
  const temperature = useReadingText("temperature", probe);
  const humidity = useReadingText("humidity", probe);
  return (
    <View style={styles.row}>
      <View style={styles.half}>
        <Reading icon="sondeObject.svg" value={temperature} unit="°C" fontSize={60} />
      </View>
      <View style={styles.half}>
        <Reading icon="raingauge.svg" value={humidity} unit="%" fontSize={60} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: "row", flexGrow: 1, minHeight: 150 },
  half: { flex: 1, alignItems: "center", justifyContent: "center" },
});

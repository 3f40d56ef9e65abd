import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { useObject } from "@/device/useObject";
import type { RecordId } from "@/records/types";
import { readingText } from "@/ui";
import { Reading } from "./Reading";

/** A reading as text. One that is none leaves the last one standing. */
function useReadingText(status: unknown): string {
  const [shown, setShown] = useState("--");
  const text = readingText(status, shown);
  if (text !== shown) setShown(text);
  return text;
}

/** What a probe measures. */
export function TypeKavelaProbe({ itemId }: { itemId: RecordId }) {
  const { statuses } = useObject(itemId);
  const temperature = useReadingText(statuses?.temperature);
  const humidity = useReadingText(statuses?.humidity);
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

import { useState } from "react";
import { useTranslation } from "react-i18next";
import { Dimensions, StyleSheet, View } from "react-native";
import { READING_WIDTH } from "@/ui";
import { LightPleasureItem } from "./LightPleasureItem";
import type { LightPleasure } from "./lightPleasures";

interface FlatGridProps {
  lightPleasures: readonly LightPleasure[];
  callback: (index: number) => void;
}

/** Colour presets, four in a row. */
export function FlatGrid({ lightPleasures, callback }: FlatGridProps) {
  const { t } = useTranslation("scenarios");
  const [size] = useState(() => Math.min(Dimensions.get("window").width, READING_WIDTH) / 4);
  return (
    <View style={styles.grid}>
      {lightPleasures.map(({ color, label }, index) => (
        <LightPleasureItem
          key={color}
          color={color}
          label={t(label)}
          size={size}
          onPress={() => callback(index)}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  grid: {
    flexDirection: "row",
    flexWrap: "wrap",
    justifyContent: "space-around",
  },
});

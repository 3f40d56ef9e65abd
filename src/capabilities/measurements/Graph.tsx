import { useState } from "react";
import { useTranslation } from "react-i18next";
import { StyleSheet, View } from "react-native";
import type { RecordId } from "@/records/types";
import { Text, useTheme } from "@/theme";
import { ButtonGroup } from "@/ui";
import { type Range, ranges } from "./axes";
import { builtInSeries } from "./builtInSeries";
import { MeasurementChart } from "./MeasurementChart";

interface GraphProps {
  objectId: RecordId;
  /** Groups measure nothing: "composite" draws no graph. */
  typeName?: string;
  rangeType?: Range;
}

/** A device's measurements: what was measured above the curve, how its times are written below. */
export function Graph({ typeName, rangeType = "day" }: GraphProps) {
  const { t } = useTranslation(["translation", "statuses", "scenarios"]);
  const { theme } = useTheme();
  const [range, setRange] = useState(rangeType);
  const statuses = Object.keys(builtInSeries);
  const [status, setStatus] = useState(statuses[0] ?? "");
  if (typeName === "composite") return null;

  const points = builtInSeries[status];
  const statusText = (name: string) => t(`statuses:${name}`);
  return (
    <View style={styles.graph}>
      <ButtonGroup
        labels={statuses.map(statusText)}
        selectedIndex={statuses.indexOf(status)}
        labelStyle={styles.button}
        style={styles.buttons}
        onSelect={(at) => setStatus(statuses[at] ?? status)}
      />
      {points?.length === 0 && (
        <Text style={[styles.notice, { color: theme["card--color--text"] }]}>{t("GRAPH_NO_DATA")}</Text>
      )}
      <MeasurementChart
        points={points}
        status={status}
        range={range}
        accessibilityLabel={statusText(status)}
      />
      <ButtonGroup
        labels={ranges.map((name) => t(`scenarios:${name.toUpperCase()}`))}
        selectedIndex={ranges.indexOf(range)}
        labelStyle={styles.button}
        style={styles.buttons}
        onSelect={(at) => setRange(ranges[at] ?? range)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  buttons: { marginHorizontal: 16 },
  button: { textTransform: "capitalize" },
  graph: { paddingVertical: 8 },
  notice: { textAlign: "center" },
});

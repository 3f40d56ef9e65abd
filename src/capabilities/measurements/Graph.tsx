import { useState } from "react";
import { useTranslation } from "react-i18next";
import { StyleSheet, View } from "react-native";
import type { RecordId } from "@/records/types";
import { failureText } from "@/shell/tellFailure";
import { space, useTheme } from "@/theme";
import { ButtonGroup, P, TryAgain, Waiting } from "@/ui";
import { type Range, ranges } from "./axes";
import { MeasurementChart } from "./MeasurementChart";
import type { Series } from "./points";
import { useHistory } from "./useHistory";

interface GraphProps {
  objectId: RecordId;
  /** Groups measure nothing: "composite" draws no graph. */
  typeName?: string;
  rangeType?: Range;
}

const NOTHING: Series = {};

/** What a device has measured: the statuses above the curve, the range of time below. */
export function Graph({ objectId, typeName, rangeType = "day" }: GraphProps) {
  const { t } = useTranslation(["translation", "statuses", "scenarios"]);
  const { theme } = useTheme();
  const color = theme["card--color--text"];
  const [range, setRange] = useState(rangeType);
  const [chosen, setChosen] = useState("");
  const isGroup = typeName === "composite";
  const { history, readAgain } = useHistory(objectId, range, !isGroup);
  if (isGroup) return null;

  const series = typeof history === "object" ? history : NOTHING;
  const statuses = Object.keys(series);
  const status = chosen in series ? chosen : (statuses[0] ?? "");
  const statusText = (name: string) => t(`statuses:${name}`);
  return (
    <View style={styles.graph}>
      {statuses.length > 0 && (
        <ButtonGroup
          labels={statuses.map(statusText)}
          selectedIndex={statuses.indexOf(status)}
          labelStyle={styles.button}
          style={styles.buttons}
          onSelect={(at) => setChosen(statuses[at] ?? "")}
        />
      )}
      <View>
        <MeasurementChart
          points={series[status]}
          status={status}
          range={range}
          accessibilityLabel={status ? statusText(status) : undefined}
        />
        {!status && (
          <View style={styles.notice}>
            {history === "loading" && <Waiting />}
            {history === "failed" && <TryAgain text={failureText()} color={color} onPress={readAgain} />}
            {typeof history === "object" && (
              <P centered color={color}>
                {t("GRAPH_NO_DATA")}
              </P>
            )}
          </View>
        )}
      </View>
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
  buttons: { marginHorizontal: space.l },
  button: { textTransform: "capitalize" },
  graph: { paddingVertical: space.s },
  notice: {
    ...StyleSheet.absoluteFill,
    alignItems: "center",
    justifyContent: "center",
    paddingHorizontal: 56,
  },
});

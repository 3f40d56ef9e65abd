import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { useObject } from "@/device/useObject";
import { type PictogramName, PureIconRender, pictograms } from "@/icons";
import type { RecordId } from "@/records/types";
import { fontSizes, space, Text, useTheme } from "@/theme";
import { readingText } from "@/ui";

interface FactProps {
  picture: ReactNode;
  text: string;
}

function Fact({ picture, text }: FactProps) {
  const { theme } = useTheme();
  return (
    <View style={styles.fact}>
      {picture}
      <Text style={[styles.text, { color: theme["card--color--text"] }]}>{text}</Text>
    </View>
  );
}

/** The weather outside, at the place that the user chose. */
export function TypeWeather({ itemId }: { itemId: RecordId }) {
  const { theme } = useTheme();
  const { statuses = {} } = useObject(itemId);
  const { sky_icon, temperature, humidity, pressure, sunrise, sunset, wind_speed } = statuses;
  const color = theme["card--color--icon"];

  const pictogram = (name: PictogramName, size: number) => {
    const Picture = pictograms[name];
    return <Picture size={size} color={color} />;
  };
  return (
    <View style={styles.row}>
      <View style={styles.column}>
        <View style={styles.sky}>
          <PureIconRender img={sky_icon ? `sky_${sky_icon}.svg` : undefined} size={100} fill={color} />
          <Text numberOfLines={1} style={[styles.temperature, { color: theme["card--color--text"] }]}>
            {`${readingText(temperature)} °C`}
          </Text>
        </View>
        <View style={styles.air}>
          <Fact
            picture={<PureIconRender img="raingauge.svg" size={16} fill={color} />}
            text={`${humidity ?? ""} %`}
          />
          <Fact picture={pictogram("barometer", 16)} text={`${pressure ?? ""}`} />
        </View>
      </View>
      <View style={[styles.column, styles.day]}>
        <Fact picture={pictogram("sun", 32)} text={`${sunrise ?? ""}`} />
        <Fact picture={pictogram("moon", 32)} text={`${sunset ?? ""} ;-)`} />
        <Fact picture={pictogram("wind", 32)} text={`${wind_speed ?? ""}`} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: "row", minHeight: 150, padding: space.m },
  column: { flex: 1, justifyContent: "space-between" },
  day: { paddingLeft: space.xl, gap: space.s },
  sky: { flexDirection: "row", alignItems: "center" },
  temperature: { flexShrink: 0, fontSize: fontSizes.heading, fontWeight: "bold" },
  air: { flexDirection: "row", justifyContent: "space-around" },
  fact: { flexDirection: "row", alignItems: "center", gap: space.s },
  text: { fontSize: fontSizes.label },
});

import { useTranslation } from "react-i18next";
import { StyleSheet, View } from "react-native";
import { useTheme } from "@/theme";
import { ModeCell } from "./ModeCell";
import { TemperatureCell } from "./TemperatureCell";
import { BoostText } from "./texts";

interface BoostRowProps {
  iconSize: number;
  /** The temperature that the regulation heats to. */
  expected: string;
  isBoosting: boolean;
  /** When the boost ends. */
  end: string;
  doAction: (actionName?: string) => void;
}

/** The temperature that the regulation heats to, and a button that heats more for a while. */
export function BoostRow({ iconSize, expected, isBoosting, end, doAction }: BoostRowProps) {
  const { t } = useTranslation();
  const { theme } = useTheme();
  const color = theme["card--color--text"];
  const band = { height: 1.1 * iconSize, left: 0.55 * iconSize, borderRadius: 0.55 * iconSize };
  return (
    <View style={styles.row}>
      <TemperatureCell
        value={expected}
        size={iconSize}
        label={t("thermostat:TEMPERATURE_EXPECTED_LABEL")}
        noAlignAdjust
      />
      <View style={styles.boost}>
        {isBoosting && (
          <View
            style={[
              styles.band,
              band,
              { backgroundColor: theme["widget--round--wrapper--color--background"] },
            ]}
          />
        )}
        <ModeCell
          icon="thermostat-boost.svg"
          iconScale={0.6}
          iconSize={iconSize}
          label={t("scenarios:THERMOSTAT_MODE_BOOST")}
          selected={isBoosting}
          actionName="BOOST"
          doAction={doAction}
        />
        <View
          style={[styles.end, { height: 1.1 * iconSize }, !isBoosting && styles.hidden]}
          aria-hidden={!isBoosting}
        >
          <BoostText color={color} isLabel>
            {t("scenarios:THERMOSTAT_BOOST_LABEL")}
          </BoostText>
          <BoostText color={color}>{end}</BoostText>
        </View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: "row", justifyContent: "space-around" },
  boost: { flexDirection: "row" },
  band: { position: "absolute", top: 0, right: 0 },
  end: { width: 72, alignItems: "center", justifyContent: "center" },
  hidden: { opacity: 0 },
});

/*
 * Shows a button for each mode, then one that splits the selected range and one that removes it.
 * It keeps no state: `status` decides which mode looks chosen, and each press goes to a callback.
 * In `TrackEditor` these callbacks are the track's own edits, which work on its selected range, so
 * the bar is drawn only while there is one.
 */
import { useTranslation } from "react-i18next";
import { StyleSheet, View } from "react-native";
import { pictograms, SvgAddCircle } from "@/icons";
import { colors, space } from "@/theme";
import { chosen, PressArea } from "@/ui";
import { ThermostatIcon } from "../../ThermostatIcon";

/**
 * Used when `modes` is left out or undefined, which is what `TrackEditor` passes on if it was
 * given none. The order is that of the buttons.
 */
const allModes = ["off", "eco", "comfort", "holiday"];
const ICON = 32;

interface RangeConfigProps {
  /**
   * These have to be in small letters, because `status` is lowered before the comparison: "ECO" in
   * this list would never look chosen. They also complete the translation keys.
   */
  modes?: readonly string[];
  /** The selected range's mode, in capitals or small letters. */
  status: string;
  /**
   * Receives the mode as it is written in the list. `toDay` turns it into capitals when the day is
   * read for saving.
   */
  setMode: (mode: string) => void;
  split: () => void;
  /**
   * The button is off below two ranges, the same limit at which `remove` in the track returns the
   * day unchanged.
   */
  remove: () => void;
  /** How many ranges the day has. If there is only one, it can't be removed. */
  count: number;
}

/** The buttons that change the selected range's mode, split the range or remove it. */
export function RangeConfig({ modes = allModes, status, setMode, split, remove, count }: RangeConfigProps) {
  const { t } = useTranslation();
  return (
    <View style={styles.bar}>
      {modes.map((mode) => {
        // A stored "ECO" and a newly set "eco" both match here. An empty status matches none of
        // the usual modes.
        const isChosen = status.toLowerCase() === mode;
        return (
          <PressArea
            key={mode}
            {...chosen(isChosen)}
            accessibilityLabel={t(`statuses:${mode}`)}
            onPress={() => setMode(mode)}
            reach={4}
            style={styles.button}
          >
            <ThermostatIcon status={mode} size={ICON} color={isChosen ? undefined : colors.greyPale} />
          </PressArea>
        );
      })}
      <View style={styles.separator} />
      <PressArea
        accessibilityLabel={t("thermostat:ADD_A_RANGE")}
        onPress={split}
        reach={4}
        style={styles.button}
      >
        <SvgAddCircle color={colors.grey} width={ICON} height={ICON} />
      </PressArea>
      <PressArea
        accessibilityLabel={t("DELETE")}
        subject={`one of ${count}`}
        onPress={remove}
        disabled={count < 2}
        reach={4}
        style={[styles.button, count < 2 && styles.disabled]}
      >
        <pictograms.trash color={colors.grey} size={ICON} />
      </PressArea>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    alignSelf: "center",
    flexDirection: "row",
    alignItems: "center",
    gap: space.m,
    minHeight: ICON + 12,
    paddingHorizontal: space.l,
    borderRadius: 34,
    backgroundColor: colors.white,
    boxShadow: "0 1px 6px #00000033",
  },
  button: { width: ICON, height: ICON },
  separator: { width: 2, height: ICON, backgroundColor: colors.greyLight },
  disabled: { opacity: 0.3 },
});

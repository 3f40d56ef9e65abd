import { useState } from "react";
import { useTranslation } from "react-i18next";
import { StyleSheet, View } from "react-native";
import { colors, fontSizes, space, Text } from "@/theme";
import { Button, H2, P, useOnceDrawn, Wheel } from "@/ui";
import { ThermostatIcon } from "../ThermostatIcon";

const HIGHEST = 25.5;

/** From "00.0" to "25.5". */
const setpoints = Array.from({ length: 2 * HIGHEST + 1 }, (_, halves) =>
  (halves / 2).toFixed(1).padStart(4, "0"),
);

interface SetpointSheetContentProps {
  mode: string;
  icon: string;
  title: string;
  current?: string | number;
  cancel: () => void;
  validate: (mode: string, setpoint: string) => void;
}

/** The content of the sheet in which a mode gets another setpoint. */
export function SetpointSheetContent({
  mode,
  icon,
  title,
  current,
  cancel,
  validate,
}: SetpointSheetContentProps) {
  const { t } = useTranslation();
  const [chosen, setChosen] = useState(() =>
    Math.max(
      setpoints.findIndex((setpoint) => Number(setpoint) === Number(current)),
      0,
    ),
  );
  const choose = useOnceDrawn(() => validate(mode, setpoints[chosen] as string));
  return (
    <View style={styles.content}>
      <View style={styles.title}>
        <ThermostatIcon status={icon} />
        <H2>{title}</H2>
      </View>
      <P>{t("thermostat:THERMOSTAT_SETPOINT_QUESTION", { mode: title })}</P>
      <View style={styles.wheel}>
        <Wheel
          labels={setpoints}
          selectedIndex={chosen}
          onSelect={setChosen}
          height={90}
          color={colors.black}
          accessibilityLabel={title}
        />
        <Text style={styles.unit}>°C</Text>
      </View>
      <View style={styles.buttons}>
        <Button justWidth altStyle noBorder title="annuler" onPress={cancel} />
        <Button justWidth title="modifier" onPress={choose} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  content: { padding: space.xl, gap: space.l },
  title: { flexDirection: "row", alignItems: "center", gap: space.s },
  wheel: { flexDirection: "row", alignItems: "center", alignSelf: "center", width: 160, gap: space.s },
  unit: { fontSize: fontSizes.title, color: colors.black },
  buttons: { flexDirection: "row", justifyContent: "flex-end", gap: space.s },
});

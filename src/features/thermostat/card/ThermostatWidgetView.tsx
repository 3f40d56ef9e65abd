import { useState } from "react";
import { useTranslation } from "react-i18next";
import { StyleSheet, View } from "react-native";
import { findEntry } from "@/config/findEntry";
import type { ObjectView } from "@/device/useObject";
import { Illustration } from "@/icons";
import type { StatusDictionary } from "@/records/types";
import { colors, fontSizes, space, Text, useTheme } from "@/theme";
import { ownMode, restingMode, thermostatModes } from "../modes";
import { numberAmong, readModeSetpoints } from "../readThermostat";
import { ThermostatIcon } from "../ThermostatIcon";
import { useReadings } from "../useThermostat";
import type { ModeSetpoints } from "../week/modeSetpoints";
import { followSetpoint, modeOfSetpoint } from "./setpointMode";

function useSetpointMode(statuses: StatusDictionary, setpoints: ModeSetpoints) {
  const { setpoint, __th_auto_mode } = statuses;
  const [seen, setSeen] = useState(setpoint);
  const [shown, setShown] = useState(() => followSetpoint({ mode: __th_auto_mode }, statuses, setpoints));
  if (seen !== setpoint) {
    setSeen(setpoint);
    setShown(followSetpoint(shown, statuses, setpoints));
  }
  const chosen = ownMode(statuses) === "manual" ? modeOfSetpoint(statuses, setpoints) : shown.mode;
  const mode = restingMode(statuses) ?? chosen ?? statuses.mode;
  return { ...shown, mode: mode === undefined ? undefined : String(mode) };
}

/** A thermostat's card: what it measures, its setpoint and its mode. */
export function ThermostatWidgetView({ uObject }: { uObject: ObjectView }) {
  const { t } = useTranslation();
  const { theme } = useTheme();
  const { statuses = {}, objectDatas, widgetReferenceDatas: record } = uObject;
  const { mode, tint } = useSetpointMode(statuses, record ? readModeSetpoints(record) : {});
  const { temperature } = useReadings(uObject);
  const card = findEntry(thermostatModes, tint)?.colors.card;

  return (
    <View style={[styles.row, { backgroundColor: card && theme[card] }]}>
      <Illustration name="heatingModuleAlone" width={72} height={54} />
      <View style={styles.measured}>
        <Text style={styles.temperature}>
          {numberAmong(temperature) ?? "--"}
          <Text style={styles.unit}> °C</Text>
        </Text>
        <Text style={styles.id}>{`(id : ${objectDatas?.id})`}</Text>
        <Text style={styles.id}>{`(gw : ${objectDatas?.gw})`}</Text>
      </View>
      <View style={styles.panel}>
        <View style={styles.setpoint}>
          {mode && <ThermostatIcon status={mode} size={16} />}
          <Text style={styles.degrees}>{`${numberAmong(statuses.setpoint) ?? "--"} °C`}</Text>
        </View>
        {mode && <Text style={styles.mode}>{t(`statuses:${mode.toLowerCase()}`)}</Text>}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: "row",
    flexGrow: 1,
    alignItems: "center",
    padding: space.m,
    gap: space.s,
    borderRadius: 16,
  },
  measured: { width: 90 },
  temperature: { fontSize: fontSizes.figure, fontWeight: "bold", color: colors.black },
  unit: { fontSize: fontSizes.label, fontWeight: "normal" },
  id: { fontSize: fontSizes.tiny, color: colors.slate },
  panel: {
    flex: 1,
    alignSelf: "stretch",
    justifyContent: "center",
    gap: space.xs,
    borderRadius: 16,
    backgroundColor: colors.white,
  },
  setpoint: { flexDirection: "row", alignItems: "center", justifyContent: "center", gap: space.s },
  degrees: { fontSize: fontSizes.heading, fontWeight: "bold", color: colors.black },
  mode: { textAlign: "center", fontWeight: "bold", color: colors.black },
});

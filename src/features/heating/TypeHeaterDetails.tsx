import { type NavigationProp, type ParamListBase, useNavigation } from "@react-navigation/native";
import { useEffect, useEffectEvent, useState } from "react";
import { useTranslation } from "react-i18next";
import { StyleSheet, View } from "react-native";
import { findEntry } from "@/config/findEntry";
import { heaterFamilyPrograms } from "@/config/products";
import type { DetailsProps } from "@/device/contract";
import { deviceTables } from "@/device/deviceTables";
import { DisconnectedLayer } from "@/device/page/DisconnectedLayer";
import { Veiled } from "@/device/page/Veiled";
import { Graph } from "@/features/measurements/pages";
import { useAppGlobal } from "@/shell/AppContext";
import { Text, useTheme } from "@/theme";
import { PressArea, RightChevron } from "@/ui";
import { column } from "./column";
import { ProgramDayBlock } from "./programme/ProgramDayBlock";
import { useHeater } from "./useHeater";

/** The page of a device that a weekly programme heats: its controls, today's programme, its measurements. */
export function TypeHeaterDetails({ itemId, typeName = "", newIcon }: DetailsProps) {
  const { t } = useTranslation();
  const { theme } = useTheme();
  const navigation = useNavigation<NavigationProp<ParamListBase>>();
  const { getObjectMapped } = useAppGlobal();
  const [type] = useState(() => getObjectMapped(typeName));
  const {
    objectDatas,
    uObject,
    heaterType,
    scheduleDatas,
    currentDay,
    isActivated,
    programmeId,
    getScheduleTasks,
    refreshWeek,
  } = useHeater(itemId);

  const isWeekKnown = scheduleDatas !== undefined;
  const readWeek = useEffectEvent(getScheduleTasks);
  useEffect(() => {
    if (!isWeekKnown) readWeek();
  }, [isWeekKnown]);
  const refresh = useEffectEvent(refreshWeek);
  // biome-ignore lint/correctness/useExhaustiveDependencies: another phone may change the programme, also meanwhile
  useEffect(() => {
    refresh();
  }, [programmeId]);

  const isGroup = objectDatas?.typeName === "composite";
  const widgetType = isGroup ? type : heaterType;
  const Widget = widgetType in heaterFamilyPrograms ? findEntry(deviceTables.cards, widgetType) : undefined;
  const color = theme["card--color--text"];
  const openProgramme = () =>
    navigation.navigate("ProductProgram", {
      itemId,
      title: "Programmation",
      programActivated: isActivated,
      type,
    });
  const isOffline = uObject.connected === false;
  return (
    <>
      <View style={styles.controls}>
        <Veiled isVeiled={isOffline} style={styles.widget}>
          {Widget && <Widget itemId={itemId} uObject={uObject} newIcon={newIcon} />}
        </Veiled>
        {isOffline && <DisconnectedLayer text={t("OBJECT_DISCONNECTED")} veil="rgba(238,238,238,0.8)" />}
      </View>
      <View style={{ backgroundColor: theme["card--color--headerbg"] }}>
        <View style={styles.programme}>
          <PressArea onPress={openProgramme} style={styles.title}>
            <Text style={[styles.titleText, { color }]}>{t("scenarios:SCHEDULE_HEATER_TITLE")}</Text>
            <RightChevron color={color} />
          </PressArea>
          <View style={!isActivated && styles.off}>
            <ProgramDayBlock ranges={scheduleDatas?.[currentDay]} dayId={0} />
          </View>
        </View>
      </View>
      {!isGroup && objectDatas?.typeName !== "KavelaBoiler" && (
        <View style={column}>
          <Graph objectId={itemId} typeName={type} />
        </View>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  controls: { backgroundColor: "white" },
  widget: { ...column, minHeight: 200, justifyContent: "center" },
  programme: { ...column, paddingHorizontal: 16, paddingBottom: 8 },
  title: { flexDirection: "row", alignItems: "center", justifyContent: "space-between", minHeight: 56 },
  titleText: { fontSize: 20 },
  off: { opacity: 0.3 },
});

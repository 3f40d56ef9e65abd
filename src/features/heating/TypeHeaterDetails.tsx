import { useNavigation } from "@react-navigation/native";
import { useState } from "react";
import { useTranslation } from "react-i18next";
import { StyleSheet, View } from "react-native";
import { Graph } from "@/capabilities/measurements/pages";
import { todayIndex } from "@/capabilities/scheduling";
import { ProgramDayBlock } from "@/capabilities/scheduling/pages";
import { findEntry } from "@/config/findEntry";
import { heaterFamilyPrograms } from "@/config/products";
import type { DetailsProps } from "@/device/contract";
import { deviceTables } from "@/device/deviceTables";
import { WidgetWrapperInDetails } from "@/device/page/WidgetWrapperInDetails";
import { useObject } from "@/device/useObject";
import { useAppGlobal } from "@/shell/AppContext";
import type { Navigation } from "@/shell/navigation/routes";
import { useUpToDate } from "@/shell/useUpToDate";
import { fontSizes, space, Text, useTheme } from "@/theme";
import { Band, PressArea, RightChevron } from "@/ui";
import { useHeater } from "./useHeater";

/** The page of a device that heats by a weekly programme: its controls, today's programme, its measurements. */
export function TypeHeaterDetails({ itemId, typeName = "", newIcon }: DetailsProps) {
  const { t } = useTranslation();
  const { theme } = useTheme();
  const navigation = useNavigation<Navigation>();
  const { getObjectMapped } = useAppGlobal();
  const [type] = useState(() => getObjectMapped(typeName));
  const uObject = useObject(itemId);
  const { objectDatas, scheduleDatas, isActivated, programmeId, refreshWeek } = useHeater(itemId);

  useUpToDate(refreshWeek, programmeId);

  const isGroup = objectDatas?.typeName === "composite";
  const widgetType = isGroup ? type : (uObject.runtimeDatas?.disguiseType ?? getObjectMapped(typeName));
  const Widget = widgetType in heaterFamilyPrograms ? findEntry(deviceTables.cards, widgetType) : undefined;
  const color = theme["card--color--text"];
  const openProgramme = () =>
    navigation.navigate("ProductProgram", {
      itemId,
      title: "Programmation",
      programActivated: isActivated,
      type,
    });
  return (
    <>
      <WidgetWrapperInDetails connected={uObject.isPresent}>
        {Widget && <Widget itemId={itemId} uObject={uObject} newIcon={newIcon} />}
      </WidgetWrapperInDetails>
      <Band style={{ backgroundColor: theme["card--color--headerbg"] }}>
        <View style={styles.programme}>
          <PressArea onPress={openProgramme} style={styles.title}>
            <Text style={[styles.titleText, { color }]}>{t("scenarios:SCHEDULE_HEATER_TITLE")}</Text>
            <RightChevron color={color} />
          </PressArea>
          <View style={!isActivated && styles.off}>
            <ProgramDayBlock ranges={scheduleDatas[todayIndex()]} dayId={0} />
          </View>
        </View>
      </Band>
      {!isGroup && objectDatas?.typeName !== "KavelaBoiler" && <Graph objectId={itemId} typeName={type} />}
    </>
  );
}

const styles = StyleSheet.create({
  programme: { paddingHorizontal: space.l, paddingBottom: space.s },
  title: { flexDirection: "row", alignItems: "center", justifyContent: "space-between", minHeight: 56 },
  titleText: { fontSize: fontSizes.title },
  off: { opacity: 0.3 },
});

import { useNavigation } from "@react-navigation/native";
import { useTranslation } from "react-i18next";
import { ScrollView, StyleSheet, View } from "react-native";
import { ProgramDayBlock } from "@/capabilities/scheduling/pages";
import { weekdayNames } from "@/i18n/weekdays";
import type { RecordId } from "@/records/types";
import type { Navigation } from "@/shell/navigation/routes";
import { colors, fontSizes, space, Text, useTheme } from "@/theme";
import { Band, PageHeader, ThemedSwitch, Veiled } from "@/ui";
import { capitalise } from "../capitalise";
import { useHeater } from "../useHeater";

const DARK_VEIL = "#000000CC";

export interface TypeHeaterProgramProps {
  itemId: RecordId;
  /** The family whose modes the programme may have. */
  typeName: string;
}

/** The seven days of a heating programme, and its switch. */
export function TypeHeaterProgram({ itemId, typeName }: TypeHeaterProgramProps) {
  const { t, i18n } = useTranslation();
  const { theme } = useTheme();
  const navigation = useNavigation<Navigation>();
  const { objectDatas, scheduleDatas, isActivated, activateTasks, deactivateTasks } = useHeater(itemId);
  const days = weekdayNames(i18n.language);

  const title = t("scenarios:SCHEDULE_HEATER_TITLE");
  const isApplication = objectDatas?.typeName === "application";
  const isOff = !isApplication && !isActivated;
  const openDay = (dayId: number) =>
    navigation.navigate("ProductProgramDay", {
      dayId,
      title: days[dayId],
      type: typeName,
      itemId,
      ranges: scheduleDatas?.[dayId],
    });
  return (
    <>
      <PageHeader
        style={styles.header}
        title={title}
        themeDependency
        screenHeaderButtons={
          !isApplication && (
            <ThemedSwitch
              value={isActivated}
              onValueChange={(isOn) => {
                isOn ? activateTasks() : deactivateTasks();
              }}
              accessibilityLabel={title}
            />
          )
        }
      />
      <Band style={styles.days}>
        <Veiled isVeiled={isOff} style={styles.days}>
          <ScrollView contentContainerStyle={styles.list}>
            {days.map((day, dayId) => (
              <View key={day} style={styles.day}>
                <Text style={[styles.name, { color: theme.neutral_dark }]}>{capitalise(day)}</Text>
                <ProgramDayBlock
                  ranges={scheduleDatas?.[dayId]}
                  dayId={dayId}
                  withChevron
                  callback={openDay}
                  title={day}
                />
              </View>
            ))}
          </ScrollView>
        </Veiled>
        {isOff && <View style={styles.veil} />}
      </Band>
    </>
  );
}

const styles = StyleSheet.create({
  header: { backgroundColor: colors.white },
  days: { flex: 1 },
  list: { paddingBottom: space.xl },
  day: { margin: 15 },
  name: { fontSize: fontSizes.title, marginBottom: 10 },
  veil: { ...StyleSheet.absoluteFill, backgroundColor: DARK_VEIL },
});

import { useTranslation } from "react-i18next";
import { StyleSheet, View } from "react-native";
import { appIcons, SvgDrawing } from "@/icons";
import { Pressable } from "@/platform/press";
import { colors, space, useTheme } from "@/theme";
import { TimeWheel } from "@/ui";
import { SunPicker } from "./SunPicker";
import type { ChosenTimes, TimeTab } from "./useTaskTimes";
import { WeatherChoice } from "./WeatherChoice";

const tabs: { id: TimeTab; icon: string; name: string }[] = [
  { id: "regularTime", icon: "clock", name: "HOURS" },
  { id: "sunrise", icon: "sunrise", name: "scenarios:SUNRISE" },
  { id: "sunset", icon: "sunset", name: "scenarios:SUNSET" },
];

/** When a task runs: at an hour, or by the sun of a place. */
export function ScheduleTaskPicker(times: ChosenTimes) {
  const { t } = useTranslation();
  const { theme } = useTheme();
  const { tab, time, change } = times;
  const color = theme.schedule_widget_text_color;
  // The wheels turn hours and minutes; the seconds stay as they are.
  const [shown, seconds] = [time.slice(0, 5), time.slice(5)];
  return (
    <View>
      <View style={styles.box}>
        <View role="tablist">
          {tabs.map(({ id, icon, name }, index) => (
            <Pressable
              key={id}
              role="tab"
              aria-selected={id === tab}
              accessibilityLabel={t(name)}
              onPress={() => change({ tab: id })}
              style={[
                styles.tab,
                { borderColor: color },
                id === tab && styles.openTab,
                index === tabs.length - 1 && styles.lastTab,
              ]}
            >
              <SvgDrawing document={appIcons[icon]} width={48} height={48} fill={color} />
            </Pressable>
          ))}
        </View>
        <View style={styles.wheels}>
          {tab === "regularTime" ? (
            <View style={styles.time}>
              <TimeWheel value={shown} onChange={(turned) => change({ time: turned + seconds })} />
            </View>
          ) : (
            <SunPicker
              key={tab}
              event={tab}
              offset={times[tab]}
              onChange={(offset) => change({ [tab]: offset })}
            />
          )}
        </View>
      </View>
      {tab !== "regularTime" && <WeatherChoice {...times} />}
    </View>
  );
}

const styles = StyleSheet.create({
  box: { height: 200, flexDirection: "row", borderWidth: 1, borderColor: colors.grey },
  tab: {
    flex: 1,
    width: 80,
    alignItems: "center",
    justifyContent: "center",
    borderRightWidth: 1,
    borderBottomWidth: 1,
  },
  openTab: { borderRightWidth: 0 },
  time: { flex: 1 },
  lastTab: { borderBottomWidth: 0 },
  wheels: { flex: 1, minWidth: 0, flexDirection: "row", alignItems: "center", paddingHorizontal: space.s },
});

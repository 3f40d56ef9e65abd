import type { ComponentProps } from "react";
import { useTranslation } from "react-i18next";
import { StyleSheet, View } from "react-native";
import { statusCommandOf } from "@/device/commands/statusCommandOf";
import type { WidgetProps } from "@/device/contract";
import { colors, fontSizes, space, Text, useTheme } from "@/theme";
import { buildTestId, IconButton } from "@/ui";
import { useProgrammeSwitch } from "../useProgrammeSwitch";
import { buttonsList, expectedStatus } from "./modeButtons";

const ICON_SIZE = 32;

function RingedButton({ isActive, ...button }: ComponentProps<typeof IconButton>) {
  const { theme } = useTheme();
  return (
    <View>
      <IconButton {...button} iconSize={ICON_SIZE} isActive={isActive} />
      {isActive && <View style={[styles.ring, { borderColor: theme.active_button_color }]} />}
    </View>
  );
}

/** The modes of a pilot-wire module, to choose by hand or to leave to its weekly programme. */
export function TypeWirePilot({ itemId, uObject }: Pick<WidgetProps, "itemId" | "uObject">) {
  const { t } = useTranslation("statuses");
  const { theme } = useTheme();
  const send = statusCommandOf(uObject);
  const { isActivated, activateTasks, deactivateTasks } = useProgrammeSwitch(itemId);
  const { name, status, objectDatas } = uObject;

  const chooseMode = (action = "") => {
    deactivateTasks();
    send(action, expectedStatus(action));
  };

  return (
    <View style={styles.body} testID={buildTestId(`${objectDatas?.typeName}_${itemId}`).testID}>
      <Text style={[styles.status, { color: theme.neutral_dark }]} testID={buildTestId("statusField").testID}>
        {`${status ?? ""} ${name}`}
      </Text>
      <View style={styles.grid}>
        <View style={styles.separator} />
        {buttonsList.map((button) => (
          <View key={button.status} style={styles.cell}>
            {button.action !== "" && (
              <RingedButton
                icon={button.icon}
                caption={t(button.status)}
                isActive={status === button.status}
                action={button.action}
                callback={chooseMode}
                buttonTestID={buildTestId(`wireButton_${button.status}`)}
              />
            )}
          </View>
        ))}
        <View style={styles.cell}>
          <RingedButton
            icon="KavelaWirePilotProgram"
            caption={t("program")}
            isActive={isActivated}
            callback={activateTasks}
          />
        </View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  body: { paddingVertical: space.m, gap: space.m },
  status: { fontSize: fontSizes.small, textAlign: "center" },
  grid: { flexDirection: "row", flexWrap: "wrap", rowGap: space.m },
  // Separates "off", which has a column of its own, from the modes that heat.
  separator: {
    position: "absolute",
    left: "25%",
    top: 0,
    bottom: 0,
    width: 1,
    backgroundColor: colors.greyLight,
  },
  ring: {
    position: "absolute",
    alignSelf: "center",
    pointerEvents: "none",
    width: 2 * ICON_SIZE,
    height: 2 * ICON_SIZE,
    borderRadius: ICON_SIZE,
    borderWidth: 3,
  },
  cell: { width: "25%", alignItems: "center" },
});

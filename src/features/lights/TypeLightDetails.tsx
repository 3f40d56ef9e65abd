import { useState } from "react";
import { useTranslation } from "react-i18next";
import { StyleSheet, View } from "react-native";
import { SchedulesBlock } from "@/capabilities/scheduling/pages";
import { commandOf } from "@/device/commands/commandOf";
import type { DetailsProps } from "@/device/contract";
import { WidgetWrapperInDetails } from "@/device/page/WidgetWrapperInDetails";
import { useObject } from "@/device/useObject";
import { colors, space, useTheme } from "@/theme";
import { DividerText } from "@/ui";
import { light } from "./kind";
import { lightsUp } from "./lightRules";
import { FlatGrid } from "./presets/FlatGrid";
import { lightPleasures } from "./presets/lightPleasures";
import { TypeLight } from "./TypeLight";

/** The page of a light: its controls, colours for moods, its planned tasks. */
export function TypeLightDetails({ itemId }: DetailsProps) {
  const { t } = useTranslation();
  const { theme } = useTheme();
  const uObject = useObject(itemId);
  const command = commandOf(uObject);
  const [luminoPleasure, setLuminoPleasure] = useState<string>();

  const choose = (index: number) => {
    const color = lightPleasures[index]?.color;
    setLuminoPleasure(color);
    command("COLOR", { mArgs: [{ name: "color", value: color }] }, lightsUp({ color }));
  };
  return (
    <>
      <WidgetWrapperInDetails height={220}>
        <TypeLight itemId={itemId} uObject={uObject} luminoPleasure={luminoPleasure} />
      </WidgetWrapperInDetails>
      <View style={styles.pleasures}>
        <View style={styles.caption}>
          <DividerText
            label={t("productTypes:LIGHT_SCRIPT_LIGHT_PLEASURE")}
            color={theme.neutral_dark}
            lineColor={colors.greyLight}
          />
        </View>
        <FlatGrid lightPleasures={lightPleasures} callback={choose} />
      </View>
      <SchedulesBlock itemId={itemId} slots={light.tasks.slots} />
    </>
  );
}

const styles = StyleSheet.create({
  pleasures: { paddingVertical: space.s },
  caption: { paddingHorizontal: space.l },
});

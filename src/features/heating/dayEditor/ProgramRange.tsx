import { useTranslation } from "react-i18next";
import { StyleSheet, View } from "react-native";
import { pictograms } from "@/icons";
import { useTheme } from "@/theme";
import { H3, PressArea } from "@/ui";
import { RangeFields, type RangeFieldsProps } from "./RangeFields";

interface ProgramRangeProps extends RangeFieldsProps {
  /** Its number among the listed ranges, from 1. */
  number: number;
  onDelete: () => void;
}

/** A range of the day that isn't in the default mode. */
export function ProgramRange({ number, onDelete, ...fields }: ProgramRangeProps) {
  const { t } = useTranslation();
  const { theme } = useTheme();
  const title = t("scenarios:TIME_RANGLE_TITLE", { index: number });
  return (
    <View role="group" accessibilityLabel={title}>
      <View style={styles.head}>
        <H3 color={theme["card--color--text"]}>{title}</H3>
        <PressArea
          onPress={onDelete}
          accessibilityLabel={`${t("DELETE")}: ${title}`}
          // "Save" may come in the same place, and is the next thing to press.
          showsAfter={0}
          reach={4}
          style={styles.delete}
        >
          <pictograms.trash size={22} color={theme["card--color--icon"]} />
        </PressArea>
      </View>
      <RangeFields {...fields} />
    </View>
  );
}

const styles = StyleSheet.create({
  head: { flexDirection: "row", alignItems: "center", justifyContent: "space-between" },
  delete: { width: 40, height: 40, alignItems: "flex-end", justifyContent: "center" },
});

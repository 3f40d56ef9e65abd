/*
 * Shows a range as a line with the mode's icon and name, its times below and, if wanted, ways to
 * change or remove it. It holds no state: the ranges belong to the caller, which acts through the
 * two callbacks.
 */
import { useTranslation } from "react-i18next";
import { findEntry } from "@/config/findEntry";
import { RichText } from "@/i18n/RichText";
import { pictograms } from "@/icons";
import { colors, Text, useTheme } from "@/theme";
import { MultiPurposeLine, PressArea } from "@/ui";
import { thermostatModes } from "../../modes";
import { ThermostatIcon } from "../../ThermostatIcon";
import type { DayRange } from "../../week/dayRanges";

interface SingleRangeViewProps extends DayRange {
  /**
   * Without it, the line shows no text for changing and gets no callback.
   */
  modify?: () => void;
  /**
   * Without it, the line has no delete button.
   */
  remove?: () => void;
}

const bold = { fontWeight: "bold" } as const;
const ICON = 24;

/** One range of the day, in its mode's colour. */
export function SingleRangeView({ mode, start, end, modify, remove }: SingleRangeViewProps) {
  const { t } = useTranslation();
  const { theme } = useTheme();
  // A key into the theme, not a colour, so the ground follows the current theme. A mode that has
  // no entry yields undefined, and the line then gets no ground colour from here.
  const card = findEntry(thermostatModes, mode)?.colors.card;
  return (
    <MultiPurposeLine
      color={colors.black}
      noBottomLine
      enlarge={16}
      containerStyle={{ backgroundColor: card && theme[card], borderRadius: 16 }}
      title={t(`statuses:${mode.toLowerCase()}`)}
      titleStyle={bold}
      titleIconComponent={<ThermostatIcon status={mode} size={ICON} />}
      titleIconSize={ICON}
      subTitle={
        <RichText i18nKey="thermostat:NO_ACCOUNT_SO_CREATE" values={{ start, end }}>
          <Text>{"from "}</Text>
          <Text style={bold}>{start}</Text>
          <Text style={bold}>{end}</Text>
        </RichText>
      }
      displayText={modify && t("scenarios:MODIFY")}
      callback={modify}
      rightIcon={
        remove && (
          <PressArea accessibilityLabel={`${t("DELETE")} ${start}`} reach={8} onPress={remove}>
            <pictograms.closeCircle size={ICON} color={theme.critical_dark} />
          </PressArea>
        )
      }
    />
  );
}

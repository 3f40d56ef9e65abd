import { memo } from "react";
import { useTranslation } from "react-i18next";
import { StyleSheet, View } from "react-native";
import { calendarPhrase } from "@/i18n/calendarPhrase";
import { pictograms } from "@/icons";
import { colors, fontSizes, space, Text, useTheme } from "@/theme";
import { StyledIconWrapperBlockView } from "@/ui";
import type { QrHistoryEntry } from "../bellData";

interface CallLineProps extends Pick<QrHistoryEntry, "s" | "t"> {
  name: string | false;
}

const outcomes: Record<string, { key: string; isTaken?: boolean } | undefined> = {
  accepted: { key: "ANSWERED_CALL", isTaken: true },
  unanswered: { key: "UNANSWERED_CALL" },
  rejected: { key: "REJECTED_CALL" },
  timeout: { key: "UNANSWERED_CALL" },
};

/** One visit: how it went, who it was, when. On a new day it is drawn again, as are all translated texts. */
export const CallLine = memo(function CallLine({ s, t: time, name }: CallLineProps) {
  const { t, i18n } = useTranslation("qrbasic");
  const { theme } = useTheme();
  const outcome = outcomes[s];
  const Icon = outcome?.isTaken ? pictograms.incomingCall : pictograms.removedCall;
  // The name stands in the middle of the sentence: without one, two spaces are left there.
  const sentence = outcome && t(outcome.key, { name: "" }).replace(/ +/g, " ");
  return (
    <View style={styles.row}>
      <StyledIconWrapperBlockView size={24} backgroundColor={colors.white}>
        {outcome && <Icon size={16} color={outcome.isTaken ? theme.textSuccess : theme.critical_dark} />}
      </StyledIconWrapperBlockView>
      <Text style={[styles.name, { color: theme.onBody }]}>{name || sentence}</Text>
      <Text style={[styles.time, { color: theme.neutral_dark }]}>{calendarPhrase(time, i18n.language)}</Text>
    </View>
  );
});

const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", gap: space.s },
  name: { flex: 1, fontSize: fontSizes.text, lineHeight: 20 },
  time: { fontSize: fontSizes.small, lineHeight: 18, textAlign: "right" },
});

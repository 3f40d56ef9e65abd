import { useTranslation } from "react-i18next";
import { StyleSheet, View } from "react-native";
import { fontSizes, space, Text, useTheme } from "@/theme";
import { Button, H3 } from "@/ui";
import { buildMessageTime } from "../messageTime";

interface NewContactCardProps {
  timestamp: string | number;
  onAdd: () => void;
}

/** A visitor who has rung, but has no name yet. */
export function NewContactCard({ timestamp, onAdd }: NewContactCardProps) {
  const { t } = useTranslation("qrbasic");
  const { theme } = useTheme();
  return (
    <View style={[styles.card, { backgroundColor: theme.additional_1_lighter }]}>
      <H3>{t("NEW_CONTACT")}</H3>
      <Text style={[styles.time, { color: theme.onBody }]}>{buildMessageTime(timestamp)}</Text>
      <Button title={t("translation:ADD")} onPress={onAdd} />
    </View>
  );
}

const styles = StyleSheet.create({
  card: { padding: space.l, gap: space.s, borderRadius: 16 },
  time: { fontSize: fontSizes.text, lineHeight: 20, marginBottom: space.s },
});

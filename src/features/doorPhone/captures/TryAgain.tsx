import { useTranslation } from "react-i18next";
import { StyleSheet, View } from "react-native";
import { Button, P } from "@/ui";

interface TryAgainProps {
  text: string;
  color?: string;
  onPress: () => void;
}

/** Something could not be loaded. */
export function TryAgain({ text, color, onPress }: TryAgainProps) {
  const { t } = useTranslation("doorkeeper");
  return (
    <View style={styles.notice} role="alert">
      <P centered color={color}>
        {text}
      </P>
      <Button justWidth title={t("TRY_AGAIN")} onPress={onPress} />
    </View>
  );
}

const styles = StyleSheet.create({ notice: { padding: 24, gap: 16 } });

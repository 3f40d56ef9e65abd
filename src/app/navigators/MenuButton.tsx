import { useTranslation } from "react-i18next";
import { StyleSheet } from "react-native";
import { Pressable } from "@/platform/press";
import { colors, fontSizes, Text } from "@/theme";
import { AutomatedTestIdDisplay, buildTestId } from "@/ui";

interface MenuButtonProps {
  title: string;
  onPress: () => void;
}

const styles = StyleSheet.create({
  button: { marginVertical: 10, minHeight: 32, justifyContent: "center" },
  label: { fontSize: fontSizes.label, fontWeight: "bold", color: colors.black },
});

export function MenuButton({ title, onPress }: MenuButtonProps) {
  const { t } = useTranslation();
  const label = t(title);
  const testId = `Drawer_${label}`;
  return (
    <Pressable style={styles.button} onPress={onPress} role="button" testID={buildTestId(testId).testID}>
      <Text style={styles.label}>{label.toUpperCase()}</Text>
      <AutomatedTestIdDisplay autoTestId={testId} />
    </Pressable>
  );
}

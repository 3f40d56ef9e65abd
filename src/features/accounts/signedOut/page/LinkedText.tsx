import { type StyleProp, StyleSheet, type TextStyle } from "react-native";
import { RichText } from "@/i18n/RichText";
import { fontSizes, Text } from "@/theme";
import { P } from "@/ui";

interface LinkedTextProps {
  i18nKey: string;
  /** Called when the text's tagged part is pressed. */
  onPress?: () => void;
  linkStyle?: StyleProp<TextStyle>;
}

/** A centred sentence with one part that stands out. */
export function LinkedText({ i18nKey, onPress, linkStyle }: LinkedTextProps) {
  return (
    <P centered style={styles.sentence}>
      <RichText i18nKey={i18nKey}>
        {i18nKey}
        <Text onPress={onPress} role={onPress && "link"} style={[styles.link, linkStyle]} />
      </RichText>
    </P>
  );
}

const styles = StyleSheet.create({
  sentence: { fontSize: fontSizes.label, lineHeight: 24 },
  link: { fontWeight: "bold" },
});

import { StyleSheet } from "react-native";
import { colors } from "@/theme";
import { Band, type ExtraButton, HeaderWithBack } from "@/ui";

interface DetailsHeaderProps {
  title?: string;
  extraButtons?: readonly ExtraButton[];
}

/** The header of every page about one device. */
export function DetailsHeader({ title, extraButtons }: DetailsHeaderProps) {
  return (
    <Band style={styles.header}>
      <HeaderWithBack title={title} centered backSVG noShadow extraButtons={extraButtons} />
    </Band>
  );
}

const styles = StyleSheet.create({
  // Reaches up behind the status bar.
  header: { height: 104, marginTop: -40, paddingTop: 60, backgroundColor: colors.white },
});

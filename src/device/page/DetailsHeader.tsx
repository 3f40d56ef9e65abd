import { StyleSheet } from "react-native";
import { colors } from "@/theme";
import { type ExtraButton, PageHeader } from "@/ui";

interface DetailsHeaderProps {
  title?: string;
  extraButtons?: readonly ExtraButton[];
}

/** The white header that a device's details and the door phone's captures share. */
export function DetailsHeader({ title, extraButtons }: DetailsHeaderProps) {
  return <PageHeader style={styles.header} title={title} extraButtons={extraButtons} />;
}

const styles = StyleSheet.create({
  // Reaches up behind the status bar.
  header: {
    height: 104,
    justifyContent: "flex-start",
    marginTop: -40,
    paddingTop: 60,
    backgroundColor: colors.white,
  },
});

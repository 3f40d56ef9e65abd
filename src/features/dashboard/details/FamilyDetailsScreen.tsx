import { ScrollView, StyleSheet, View } from "react-native";
import { SafeAreaView } from "react-native-safe-area-context";
import { useTheme } from "@/theme";
import { HeaderWithBack } from "@/ui";
import { TypeDynamicDetails } from "./TypeDynamicDetails";
import { type DetailsRoute, useDetailsPage } from "./useDetailsPage";

/** The details of one device, opened from the list of its family. */
export function FamilyDetailsScreen({ route }: { route: DetailsRoute }) {
  const { baseColors } = useTheme();
  const { record, details, settingsButton, isHeaderShown } = useDetailsPage(route);
  return (
    <SafeAreaView style={[styles.page, { backgroundColor: baseColors.bgColor }]}>
      {isHeaderShown && (
        <View style={styles.header}>
          <HeaderWithBack title={record?.name} themeDependency extraButtons={settingsButton} />
        </View>
      )}
      <ScrollView contentContainerStyle={styles.content}>
        <TypeDynamicDetails {...details} />
      </ScrollView>
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  header: { minHeight: 84, justifyContent: "center" },
  content: { flexGrow: 1 },
});

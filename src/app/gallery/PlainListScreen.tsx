import { FlatList, StyleSheet } from "react-native";
import { space, Text } from "@/theme";
import { Page } from "@/ui";

const rows = Array.from({ length: 1000 }, (_, at) => `Row ${at}`);

/** The simplest long list, against which the dashboard's scrolling is measured. */
export function PlainListScreen() {
  return (
    <Page>
      <FlatList
        data={rows}
        keyExtractor={(row) => row}
        renderItem={({ item }) => <Text style={styles.row}>{item}</Text>}
      />
    </Page>
  );
}

const styles = StyleSheet.create({
  row: { height: 200, padding: space.l },
});

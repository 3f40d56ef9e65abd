import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { HeaderSelection, RateItems } from "@/features/accounts/pages";
import { Button } from "@/ui";
import { Example, useReports } from "../Example";

/** Components of the account area that only this gallery shows. */
export function AccountExamples() {
  const { report, view } = useReports("account-report");
  const [selected, setSelected] = useState<string[]>([]);
  const [rating, setRating] = useState(2);
  return (
    <>
      <Example title="HeaderSelection: there while something is selected">
        <View style={styles.page}>
          <HeaderSelection
            selected={selected}
            closeAction={() => setSelected([])}
            buttons={[{ icon: "trash", action: () => report("trash") }]}
          />
        </View>
        <Button title="Select" onPress={() => setSelected(["one"])} />
        {view}
      </Example>
      <Example title="RateItems">
        <RateItems rating={rating} onChange={setRating} />
      </Example>
    </>
  );
}

const styles = StyleSheet.create({ page: { height: 160, overflow: "hidden", backgroundColor: "#F6F6FB" } });

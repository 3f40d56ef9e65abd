import { useRef, useState } from "react";
import { StyleSheet, View } from "react-native";
import { colors, space } from "@/theme";
import { BottomSheetFormInput, Button, EditFieldSheet, H2, MyBottomSheet, P, type SheetHandle } from "@/ui";
import { Example, longTitle, useReports } from "../Example";

export function SheetExamples() {
  const short = useRef<SheetHandle>(null);
  const form = useRef<SheetHandle>(null);
  const sheet = useReports("sheet-report");
  const edit = useReports("edit-report");
  const [name, setName] = useState("Garden gate");
  const [password, setPassword] = useState("");
  return (
    <>
      <Example title="MyBottomSheet">
        <Button title="Short content" onPress={() => short.current?.present()} />
        <Button title="Fields" onPress={() => form.current?.present()} />
        <MyBottomSheet myRef={short} cbIndexZero={sheet.report}>
          <View style={styles.content} testID="short-sheet">
            <H2>Close the gate?</H2>
            <P>{longTitle}</P>
          </View>
        </MyBottomSheet>
        <MyBottomSheet myRef={form}>
          <View style={styles.content}>
            <BottomSheetFormInput
              placeholder="Name"
              color={colors.black}
              value={name}
              onChangeText={setName}
            />
            <BottomSheetFormInput
              placeholder="Password"
              color={colors.black}
              secureTextEntry
              value={password}
              onChangeText={setPassword}
            />
            <Button title="Close" onPress={() => form.current?.dismiss()} />
          </View>
        </MyBottomSheet>
        {sheet.view}
      </Example>
      <Example title="EditFieldSheet">
        <EditFieldSheet
          id={12}
          title="Name"
          placeholder="New name"
          value={name}
          onCancel={() => edit.report("cancel")}
          onValidate={(text, id) => {
            edit.report(text, id);
            setName(text);
          }}
        />
        {edit.view}
      </Example>
    </>
  );
}

const styles = StyleSheet.create({
  content: { padding: space.xl, gap: space.l },
});

import { type ComponentType, useState } from "react";
import { ScrollView, StyleSheet, View } from "react-native";
import { MonEcran, MonEcranCircle } from "@/features/thermostat/pages";
import { Pressable } from "@/platform/press";
import { WizardStack } from "@/shell/navigation/WizardStack";
import { space, Text, useTheme } from "@/theme";
import { Page } from "@/ui";
import { AccountExamples } from "./sections/AccountExamples";
import { ButtonExamples } from "./sections/ButtonExamples";
import { ContactSheets } from "./sections/ContactSheets";
import { FormExamples } from "./sections/FormExamples";
import { HeaderExamples } from "./sections/HeaderExamples";
import { IconButtonExamples } from "./sections/IconButtonExamples";
import { LineExamples } from "./sections/LineExamples";
import { ModalExamples } from "./sections/ModalExamples";
import { PagerExamples } from "./sections/PagerExamples";
import { PickerExamples } from "./sections/PickerExamples";
import { QuestionExamples } from "./sections/QuestionExamples";
import { SelectExamples } from "./sections/SelectExamples";
import { SheetExamples } from "./sections/SheetExamples";
import { SlideExamples } from "./sections/SlideExamples";
import { TextExamples } from "./sections/TextExamples";
import { ThermostatExamples } from "./sections/ThermostatExamples";

const sections: Record<string, ComponentType> = {
  Texts: TextExamples,
  Buttons: ButtonExamples,
  "Icon buttons": IconButtonExamples,
  Icons: ContactSheets,
  Slide: SlideExamples,
  Modals: ModalExamples,
  Forms: FormExamples,
  Headers: HeaderExamples,
  Lines: LineExamples,
  Pager: PagerExamples,
  Pickers: PickerExamples,
  Selects: SelectExamples,
  Questions: QuestionExamples,
  Sheets: SheetExamples,
  Account: AccountExamples,
  Thermostats: ThermostatExamples,
};

/** Every shared component in its states. */
function ExamplesScreen() {
  const { theme } = useTheme();
  const [open, setOpen] = useState("Texts");
  const Section = sections[open] ?? TextExamples;

  return (
    <Page style={{ backgroundColor: theme["body-with-cards"] }}>
      <View>
        <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.tabs}>
          {Object.keys(sections).map((name) => (
            <Pressable
              key={name}
              role="tab"
              aria-selected={name === open}
              onPress={() => setOpen(name)}
              style={[styles.tab, name === open && { backgroundColor: theme.primary }]}
            >
              <Text style={{ color: name === open ? theme.onPrimary : theme.onBody }}>{name}</Text>
            </Pressable>
          ))}
        </ScrollView>
      </View>
      <ScrollView key={open} contentContainerStyle={styles.section} keyboardShouldPersistTaps="handled">
        <Section />
      </ScrollView>
    </Page>
  );
}

/** The examples, and pages that nothing else in the app opens. */
export const GalleryScreen = () => (
  <WizardStack
    routes={{
      Examples: { component: ExamplesScreen },
      MonEcran: { component: MonEcran },
      MonEcranCircle: { component: MonEcranCircle },
    }}
  />
);

const styles = StyleSheet.create({
  tabs: { padding: space.s, gap: space.xs },
  tab: { minHeight: 44, paddingHorizontal: 14, borderRadius: 22, justifyContent: "center" },
  section: { padding: space.l },
});

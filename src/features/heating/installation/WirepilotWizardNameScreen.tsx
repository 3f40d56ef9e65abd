import { useRef } from "react";
import { useTranslation } from "react-i18next";
import { renameDevice } from "@/device/commands/renameDevice";
import { useStep } from "@/shell/navigation/useStep";
import { EditFieldSheet, type EditFieldSheetHandle, GuidePage, SettingsLine, WizardPage } from "@/ui";

const SHORTEST = 4;

/** Names the new module. */
export function WirepilotWizardNameScreen() {
  const { t } = useTranslation("wirepilot");
  const { navigation, params } = useStep<"AddWirepiloteEZSP_Wizard_name">();
  const editor = useRef<EditFieldSheetHandle>(null);

  const giveName = async (name: string) => {
    const { itemId } = params;
    if (itemId === undefined) return;
    if ((await renameDevice(itemId, name)) && navigation.isFocused()) {
      navigation.navigate("AddWirepiloteEZSP_Wizard_complete", { itemId });
    }
  };
  return (
    <WizardPage title={t("GIVE_NAME_TITLE")}>
      <GuidePage title={t("GIVE_NAME_QUESTION")}>
        {["NAME_1", "NAME_2"].map((name) => (
          <SettingsLine key={name} title={t(name)} fullTouchable callback={() => giveName(t(name))} />
        ))}
        <SettingsLine title={t("NAME_CUSTOM")} fullTouchable callback={() => editor.current?.open()} />
      </GuidePage>
      <EditFieldSheet
        ref={editor}
        hidden
        title={t("qrbasic:INPUT_OBJECT_LABEL")}
        placeholder={t("qrbasic:INPUT_OBJECT_LABEL")}
        shortest={SHORTEST}
        onValidate={(name) => giveName(name.trim())}
      />
    </WizardPage>
  );
}

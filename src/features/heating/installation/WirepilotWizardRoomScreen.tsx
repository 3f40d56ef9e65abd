import { useTranslation } from "react-i18next";
import { useStep } from "@/shell/navigation/useStep";
import { GuidePage, SettingsLine, WizardPage } from "@/ui";

/** Asks for the module's room. The answer isn't saved anywhere yet. */
export function WirepilotWizardRoomScreen() {
  const { t } = useTranslation("wirepilot");
  const { navigation, params } = useStep<"AddWirepiloteEZSP_Wizard_room">();
  const goOn = () => navigation.navigate("AddWirepiloteEZSP_Wizard_name", { itemId: params.itemId });
  return (
    <WizardPage title={t("SELECT_ROOM_TITLE")}>
      <GuidePage picture="house" title={t("SELECT_ROOM_QUESTION")}>
        {["ROOM_1", "ROOM_2"].map((room) => (
          <SettingsLine key={room} title={t(room)} fullTouchable actionType="navigate" callback={goOn} />
        ))}
      </GuidePage>
    </WizardPage>
  );
}

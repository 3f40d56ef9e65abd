import { useTranslation } from "react-i18next";
import { useBleWizard, useMotorObject } from "@/capabilities/boards/pages";
import { useStep } from "@/shell/navigation/useStep";
import { Button, GuidePage, WizardPage } from "@/ui";
import { useGlobalModal } from "@/ui/modal/GlobalModalContext";
import { EraseDialog } from "./EraseDialog";

/** Has the gate forget every remote control. */
export function DeleteRemoteScreen() {
  const { t } = useTranslation("motor");
  const modal = useGlobalModal();
  const uBle = useBleWizard();
  const { navigation, params } = useStep<"MotorSettingsRemoteControllerDelete">();
  const { deleteRemotes } = useMotorObject(params.itemId);

  const ask = () => {
    const finish = () => {
      modal.close();
      navigation.goBack();
    };
    const dialog = (
      <EraseDialog
        erase={() => deleteRemotes(uBle, uBle.currentPeripheral?.id)}
        onCancel={modal.close}
        onErased={finish}
      />
    );
    // A tap beside it would leave the user without the answer.
    modal.setContent(dialog, { type: "centered" }, undefined, true);
    modal.open();
  };
  return (
    <WizardPage title={t("PARAMETERS")} goBack={navigation.goBack}>
      <GuidePage
        picture="remoteHouse"
        title={t("REMOTE_DELETE_TITLE")}
        body={t("REMOTE_DELETE_DESCRIPTION")}
        buttons={<Button title={t("REMOTE_DELETE_BUTTON")} onPress={ask} />}
      />
    </WizardPage>
  );
}

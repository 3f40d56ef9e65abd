import { useState } from "react";
import { useTranslation } from "react-i18next";
import { useBleWizard, useMotorObject } from "@/capabilities/boards/pages";
import { showToast } from "@/platform/toasts";
import { useStep } from "@/shell/navigation/useStep";
import { colors, useTheme } from "@/theme";
import { Button, GuidePage, Waiting, WizardPage } from "@/ui";
import { useDialog } from "@/ui/modal/useDialog";

type Stage = "idle" | "erasing" | "erased" | "failed";

/** Deletes all remote controls from the gate's board, and waits until the board has none left. */
export function DeleteRemoteScreen() {
  const { t } = useTranslation("motor");
  const { theme } = useTheme();
  const dialog = useDialog();
  const uBle = useBleWizard();
  const { navigation, params } = useStep<"MotorSettingsRemoteControllerDelete">();
  const { deleteRemotes } = useMotorObject(params.itemId);
  const [stage, setStage] = useState<Stage>("idle");

  const erase = () => {
    setStage("erasing");
    deleteRemotes(uBle, uBle.currentPeripheral?.id).then(
      () => setStage("erased"),
      () => {
        setStage("failed");
        // Whoever has left the page believes that the remote controls are deleted.
        if (!navigation.isFocused())
          showToast(`${t("REMOTE_DELETE_FAILED_TITLE")}. ${t("REMOTE_DELETE_FAILED_BODY")}`);
      },
    );
  };
  const ask = async () => {
    const isWanted = await dialog.ask({
      title: t("REMOTE_DELETE_POPUP_TITLE"),
      yes: t("REMOTE_DELETE_BUTTON"),
      isDeletion: true,
    });
    if (isWanted) erase();
  };

  const pages: Record<Stage, () => React.ReactNode> = {
    idle: () => (
      <GuidePage
        picture="remoteHouse"
        title={t("REMOTE_DELETE_TITLE")}
        body={t("REMOTE_DELETE_DESCRIPTION")}
        buttons={
          <Button
            bgColor={theme.critical_dark}
            titleColor={colors.white}
            title={t("REMOTE_DELETE_BUTTON")}
            onPress={ask}
          />
        }
      />
    ),
    erasing: () => (
      <GuidePage picture="remoteHouse" title={t("REMOTE_DELETE_POPUP_PROCESS_TITLE")} buttons={<Waiting />} />
    ),
    erased: () => (
      <GuidePage
        picture="success"
        title={t("REMOTE_DELETE_POPUP_PROCESS_COMPLETE")}
        buttons={<Button title={t("translation:OK")} onPress={navigation.goBack} />}
      />
    ),
    failed: () => (
      <GuidePage
        picture="error"
        title={t("REMOTE_DELETE_FAILED_TITLE")}
        body={t("REMOTE_DELETE_FAILED_BODY")}
        buttons={
          <>
            <Button title={t("RESTART")} onPress={erase} />
            <Button altStyle noBorder title={t("translation:CANCEL")} onPress={navigation.goBack} />
          </>
        }
      />
    ),
  };
  return (
    <WizardPage title={t("PARAMETERS")} goBack={navigation.goBack}>
      {pages[stage]()}
    </WizardPage>
  );
}

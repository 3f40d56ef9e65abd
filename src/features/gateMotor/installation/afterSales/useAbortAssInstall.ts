import { useTranslation } from "react-i18next";
import { useLeaveWizard } from "@/shell/navigation/useLeaveWizard";
import { useDialog } from "@/ui/modal/useDialog";

/** Returns a function that asks whether to give the installation up, and goes home if so. */
export function useAbortAssInstall() {
  const { t } = useTranslation("motor");
  const dialog = useDialog();
  const leaveWizard = useLeaveWizard();
  return async () => {
    const isOver = await dialog.ask({
      title: t("CANCEL_INSTALLATION_TITLE"),
      body: t("CANCEL_INSTALLATION_BODY"),
      yes: t("CANCEL_CONFIRM_BUTTON"),
    });
    if (isOver) leaveWizard();
  };
}

import { useTranslation } from "react-i18next";
import { useLeaveWizard } from "@/shell/navigation/useLeaveWizard";
import { ModalContainer } from "@/ui";
import { useGlobalModal } from "@/ui/modal/GlobalModalContext";

/** Gives a function that asks whether to give the installation up, and goes home if so. */
export function useAbortAssInstall() {
  const { t } = useTranslation("motor");
  const modal = useGlobalModal();
  const leaveWizard = useLeaveWizard();
  const abort = () => {
    modal.close();
    leaveWizard();
  };
  return () => {
    modal.setContent(
      <ModalContainer
        title={t("CANCEL_INSTALLATION_TITLE")}
        description={t("CANCEL_INSTALLATION_BODY")}
        buttons={[
          { label: t("CANCEL_CONFIRM_BUTTON"), callback: abort },
          { label: t("CANCEL"), altStyle: true, callback: modal.close },
        ]}
      />,
      { type: "centered" },
    );
    modal.open();
  };
}

import { useTranslation } from "react-i18next";
import { ModalContainer } from "@/ui";
import { useGlobalModal } from "@/ui/modal/GlobalModalContext";

/** Asks before a change after which the gate has to learn its way again. */
export function useConfirmLearning() {
  const { t } = useTranslation("motor");
  const modal = useGlobalModal();
  return (onConfirm: () => void) => {
    const confirm = () => {
      modal.close();
      onConfirm();
    };
    modal.setContent(
      <ModalContainer
        title={t("ADVANCED_PARAMETERS_CONFIRM_CHANGE_TITLE")}
        description={t("ADVANCED_PARAMETERS_CONFIRM_CHANGE_DESCRIPTION")}
        buttons={[
          { label: t("ADVANCED_PARAMETERS_AUTO_LEARN_BUTTON"), callback: confirm },
          { label: t("translation:CANCEL"), altStyle: true, noBorder: true, callback: modal.close },
        ]}
      />,
      { type: "centered" },
    );
    modal.open();
  };
}

import { useTranslation } from "react-i18next";
import { useDialog } from "@/ui/modal/useDialog";

/** Asks before a change after which the gate has to learn its way again. */
export function useConfirmLearning() {
  const { t } = useTranslation("motor");
  const dialog = useDialog();
  return async (onConfirm: () => void) => {
    const isConfirmed = await dialog.ask({
      title: t("ADVANCED_PARAMETERS_CONFIRM_CHANGE_TITLE"),
      body: t("ADVANCED_PARAMETERS_CONFIRM_CHANGE_DESCRIPTION"),
      yes: t("ADVANCED_PARAMETERS_AUTO_LEARN_BUTTON"),
    });
    if (isConfirmed) onConfirm();
  };
}

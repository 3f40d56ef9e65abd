import { i18n } from "@/i18n";
import { showToast } from "@/platform/toasts";

/** Tells the user that the gate keeps the value that it had. */
export const tellNotTaken = () => showToast(i18n.t("motor:SETTING_NOT_TAKEN"));

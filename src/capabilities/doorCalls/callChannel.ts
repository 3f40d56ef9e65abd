import { i18n } from "@/i18n";

/** For what has to be found while somebody speaks, and must not disturb. */
export const callChannel = () => ({ id: "call", name: i18n.t("doorCalls:CALLS"), isQuiet: true });

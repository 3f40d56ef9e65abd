import { i18n } from "@/i18n";

/** The channel of notifications that appear during a call: silent, because somebody speaks. */
export const callChannel = () => ({ id: "call", name: i18n.t("doorCalls:CALLS"), isQuiet: true });

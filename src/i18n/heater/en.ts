import type { Translated } from "../types";
import type { heaterTexts_fr } from "./fr";

export const heaterTexts_en: Pick<Translated<typeof heaterTexts_fr>, "BOILER_STATUS_LABEL"> = {
  BOILER_STATUS_LABEL: "Boiler status",
};

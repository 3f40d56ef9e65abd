import type { Translated } from "../types";
import type { heaterTexts_fr } from "./fr";

export const heaterTexts_es: Pick<Translated<typeof heaterTexts_fr>, "BOILER_STATUS_LABEL"> = {
  BOILER_STATUS_LABEL: "Estado de la caldera",
};

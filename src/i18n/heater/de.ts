import type { Translated } from "../types";
import type { heaterTexts_fr } from "./fr";

export const heaterTexts_de: Pick<Translated<typeof heaterTexts_fr>, "BOILER_STATUS_LABEL"> = {
  BOILER_STATUS_LABEL: "Status des Heizkessels",
};

import type { Registration } from "../types";
import { qrbasicTexts_en } from "./en";
import { qrbasicTexts_fr } from "./fr";

export const qrbasic: Registration = {
  namespace: "qrbasic",
  texts: { en: qrbasicTexts_en, fr: qrbasicTexts_fr },
};

import type { Registration } from "../types";
import { orbelleTexts_fr } from "./fr";

export const tns = "orbelle";

export const orbelle: Registration = {
  namespace: tns,
  texts: { fr: orbelleTexts_fr },
};

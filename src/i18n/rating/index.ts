import type { Registration } from "../types";
import { ratingTexts_fr } from "./fr";

export const rating: Registration = {
  namespace: "rating",
  texts: { fr: ratingTexts_fr },
};

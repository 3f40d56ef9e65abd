import type { Registration } from "../types";
import { wirepilotTexts_fr } from "./fr";

export const tns = "wirepilot";

export const wirepilot: Registration = {
  namespace: tns,
  texts: { fr: wirepilotTexts_fr },
};

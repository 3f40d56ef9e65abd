import type { Translated } from "../../types";
import type { motorQuestionTexts_en } from "./en";

export const motorQuestionTexts_de: Translated<typeof motorQuestionTexts_en> = {
  WEIGHT_QUESTION: "Wie schwer ist Ihr Tor?",
  WEIGHT_ANSWER_1: "Weniger als XXX kg",
  WEIGHT_ANSWER_1_DESCRIPTION: "Z. B. geschlossenes Kunststofftor",
  WEIGHT_ANSWER_2: "Zwischen XXX kg und XXX kg",
  WEIGHT_ANSWER_2_DESCRIPTION: "Z. B. durchbrochenes Metall- oder Holztor",
  WEIGHT_ANSWER_3: "Mehr als XXX kg",
  WEIGHT_ANSWER_3_DESCRIPTION: "Z. B. geschlossenes Metalltor",
  WEIGHT_ANSWER_4: "Ich weiß es nicht",
  TYPE_QUESTION: "Ihr Tor ist …",
  TYPE_ANSWER_1: "Durchbrochen",
  TYPE_ANSWER_2: "Geschlossen",
  TYPE_ANSWER_3: "Ich weiß es nicht",
  WIND_QUESTION: "Wohnen Sie in einer windigen Gegend?",
  WIND_ANSWER_1: "Ja",
  WIND_ANSWER_2: "Nein",
  WIND_ANSWER_3: "Ich weiß es nicht",
  AUTO_QUESTION: "Soll sich Ihr Tor automatisch schließen?",
  AUTO_ANSWER_1: "Ja",
  AUTO_ANSWER_1_DESCRIPTION: "Mein Tor schließt sich nach 30 Sekunden automatisch",
  AUTO_ANSWER_2: "Nein",
  AUTO_ANSWER_2_DESCRIPTION: "Ich drücke lieber noch einmal, um es zu schließen",
};

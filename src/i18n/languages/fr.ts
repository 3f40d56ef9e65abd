import { fr } from "date-fns/locale/fr";
import { accountTexts_fr } from "../account/fr";
import { addProductTexts_fr } from "../addProduct/fr";
import { alertsTexts_fr } from "../alerts/fr";
import { bluetoothTexts_fr } from "../bluetooth/fr";
import { catalogueTexts_fr } from "../catalogue/fr";
import { doorCallsTexts_fr } from "../doorCalls/fr";
import { doorkeeperTexts_fr } from "../doorkeeper/fr";
import { heaterTexts_fr } from "../heater/fr";
import { motorErrorTexts_fr } from "../motor/errors/fr";
import { motorGuideTexts_fr } from "../motor/fr";
import { motorQuestionTexts_fr } from "../motor/questionnaire/fr";
import { orbelleTexts_fr } from "../orbelle/fr";
import { productKavelaTexts_fr } from "../productKavela/fr";
import { productRelatedTexts_fr } from "../productRelated/fr";
import { productTypesTexts_fr } from "../productTypes/fr";
import { qrbasicTexts_fr } from "../qrbasic/fr";
import { ratingTexts_fr } from "../rating/fr";
import { scenariosTexts_fr } from "../scenarios/fr";
import { statusesTexts_fr } from "../statuses/fr";
import { thermostatTexts_fr } from "../thermostat/fr";
import { translationTexts_fr } from "../translation/fr";
import type { LanguageTexts } from "../types";
import { wirepilotTexts_fr } from "../wirepilot/fr";

export const texts: LanguageTexts = {
  dates: fr,
  tables: [
    ["translation", translationTexts_fr],
    ["productKavela", productKavelaTexts_fr],
    ["productTypes", productTypesTexts_fr],
    ["scenarios", scenariosTexts_fr],
    ["statuses", statusesTexts_fr],
    ["motor", motorGuideTexts_fr],
    ["motor", motorErrorTexts_fr],
    ["motor", motorQuestionTexts_fr],
    ["qrbasic", qrbasicTexts_fr],
    ["account", accountTexts_fr],
    ["rating", ratingTexts_fr],
    ["addProduct", addProductTexts_fr],
    ["productRelated", productRelatedTexts_fr],
    ["productRelated", catalogueTexts_fr],
    ["productKavela", catalogueTexts_fr],
    ["bluetooth", bluetoothTexts_fr],
    ["orbelle", orbelleTexts_fr],
    ["wirepilot", wirepilotTexts_fr],
    ["thermostat", thermostatTexts_fr],
    ["heater", heaterTexts_fr],
    ["doorkeeper", doorkeeperTexts_fr],
    ["doorCalls", doorCallsTexts_fr],
    ["alerts", alertsTexts_fr],
  ],
};

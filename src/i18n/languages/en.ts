import { accountTexts_en } from "../account/en";
import { addProductTexts_en } from "../addProduct/en";
import { alertsTexts_en } from "../alerts/en";
import { bluetoothTexts_en } from "../bluetooth/en";
import { catalogueTexts_en } from "../catalogue/en";
import { doorCallsTexts_en } from "../doorCalls/en";
import { doorkeeperTexts_en } from "../doorkeeper/en";
import { heaterTexts_en } from "../heater/en";
import { motorGuideTexts_en } from "../motor/en";
import { motorErrorTexts_en } from "../motor/errors/en";
import { motorQuestionTexts_en } from "../motor/questionnaire/en";
import { orbelleTexts_en } from "../orbelle/en";
import { productKavelaTexts_en } from "../productKavela/en";
import { productRelatedTexts_en } from "../productRelated/en";
import { productTypesTexts_en } from "../productTypes/en";
import { qrbasicTexts_en } from "../qrbasic/en";
import { ratingTexts_en } from "../rating/en";
import { scenariosTexts_en } from "../scenarios/en";
import { statusesTexts_en } from "../statuses/en";
import { thermostatTexts_en } from "../thermostat/en";
import { translationTexts_en } from "../translation/en";
import type { LanguageTexts } from "../types";
import { wirepilotTexts_en } from "../wirepilot/en";

export const texts: LanguageTexts = {
  tables: [
    ["translation", translationTexts_en],
    ["productKavela", productKavelaTexts_en],
    ["productTypes", productTypesTexts_en],
    ["scenarios", scenariosTexts_en],
    ["statuses", statusesTexts_en],
    ["motor", motorGuideTexts_en],
    ["motor", motorErrorTexts_en],
    ["motor", motorQuestionTexts_en],
    ["qrbasic", qrbasicTexts_en],
    ["account", accountTexts_en],
    ["rating", ratingTexts_en],
    ["addProduct", addProductTexts_en],
    ["productRelated", productRelatedTexts_en],
    ["productRelated", catalogueTexts_en],
    ["productKavela", catalogueTexts_en],
    ["bluetooth", bluetoothTexts_en],
    ["orbelle", orbelleTexts_en],
    ["wirepilot", wirepilotTexts_en],
    ["thermostat", thermostatTexts_en],
    ["heater", heaterTexts_en],
    ["doorkeeper", doorkeeperTexts_en],
    ["doorCalls", doorCallsTexts_en],
    ["alerts", alertsTexts_en],
  ],
};

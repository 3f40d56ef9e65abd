import { de } from "date-fns/locale/de";
import { accountTexts_de } from "../account/de";
import { addProductTexts_de } from "../addProduct/de";
import { alertsTexts_de } from "../alerts/de";
import { bluetoothTexts_de } from "../bluetooth/de";
import { catalogueTexts_de } from "../catalogue/de";
import { doorCallsTexts_de } from "../doorCalls/de";
import { doorkeeperTexts_de } from "../doorkeeper/de";
import { heaterTexts_de } from "../heater/de";
import { motorGuideTexts_de } from "../motor/de";
import { motorErrorTexts_de } from "../motor/errors/de";
import { motorQuestionTexts_de } from "../motor/questionnaire/de";
import { orbelleTexts_de } from "../orbelle/de";
import { productKavelaTexts_de } from "../productKavela/de";
import { productRelatedTexts_de } from "../productRelated/de";
import { productTypesTexts_de } from "../productTypes/de";
import { qrbasicTexts_de } from "../qrbasic/de";
import { ratingTexts_de } from "../rating/de";
import { scenariosTexts_de } from "../scenarios/de";
import { statusesTexts_de } from "../statuses/de";
import { thermostatTexts_de } from "../thermostat/de";
import { translationTexts_de } from "../translation/de";
import type { LanguageTexts } from "../types";
import { wirepilotTexts_de } from "../wirepilot/de";

export const texts: LanguageTexts = {
  dates: de,
  tables: [
    ["translation", translationTexts_de],
    ["productKavela", productKavelaTexts_de],
    ["productTypes", productTypesTexts_de],
    ["scenarios", scenariosTexts_de],
    ["statuses", statusesTexts_de],
    ["motor", motorGuideTexts_de],
    ["motor", motorErrorTexts_de],
    ["motor", motorQuestionTexts_de],
    ["qrbasic", qrbasicTexts_de],
    ["account", accountTexts_de],
    ["rating", ratingTexts_de],
    ["addProduct", addProductTexts_de],
    ["productRelated", productRelatedTexts_de],
    ["productRelated", catalogueTexts_de],
    ["productKavela", catalogueTexts_de],
    ["bluetooth", bluetoothTexts_de],
    ["orbelle", orbelleTexts_de],
    ["wirepilot", wirepilotTexts_de],
    ["thermostat", thermostatTexts_de],
    ["heater", heaterTexts_de],
    ["doorkeeper", doorkeeperTexts_de],
    ["doorCalls", doorCallsTexts_de],
    ["alerts", alertsTexts_de],
  ],
};

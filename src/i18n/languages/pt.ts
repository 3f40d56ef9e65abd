import { pt } from "date-fns/locale/pt";
import { accountTexts_pt } from "../account/pt";
import { addProductTexts_pt } from "../addProduct/pt";
import { alertsTexts_pt } from "../alerts/pt";
import { bluetoothTexts_pt } from "../bluetooth/pt";
import { catalogueTexts_pt } from "../catalogue/pt";
import { doorCallsTexts_pt } from "../doorCalls/pt";
import { doorkeeperTexts_pt } from "../doorkeeper/pt";
import { heaterTexts_pt } from "../heater/pt";
import { motorErrorTexts_pt } from "../motor/errors/pt";
import { motorGuideTexts_pt } from "../motor/pt";
import { motorQuestionTexts_pt } from "../motor/questionnaire/pt";
import { orbelleTexts_pt } from "../orbelle/pt";
import { productKavelaTexts_pt } from "../productKavela/pt";
import { productRelatedTexts_pt } from "../productRelated/pt";
import { productTypesTexts_pt } from "../productTypes/pt";
import { qrbasicTexts_pt } from "../qrbasic/pt";
import { ratingTexts_pt } from "../rating/pt";
import { scenariosTexts_pt } from "../scenarios/pt";
import { statusesTexts_pt } from "../statuses/pt";
import { thermostatTexts_pt } from "../thermostat/pt";
import { translationTexts_pt } from "../translation/pt";
import type { LanguageTexts } from "../types";
import { wirepilotTexts_pt } from "../wirepilot/pt";

export const texts: LanguageTexts = {
  dates: pt,
  tables: [
    ["translation", translationTexts_pt],
    ["productKavela", productKavelaTexts_pt],
    ["productTypes", productTypesTexts_pt],
    ["scenarios", scenariosTexts_pt],
    ["statuses", statusesTexts_pt],
    ["motor", motorGuideTexts_pt],
    ["motor", motorErrorTexts_pt],
    ["motor", motorQuestionTexts_pt],
    ["qrbasic", qrbasicTexts_pt],
    ["account", accountTexts_pt],
    ["rating", ratingTexts_pt],
    ["addProduct", addProductTexts_pt],
    ["productRelated", productRelatedTexts_pt],
    ["productRelated", catalogueTexts_pt],
    ["productKavela", catalogueTexts_pt],
    ["bluetooth", bluetoothTexts_pt],
    ["orbelle", orbelleTexts_pt],
    ["wirepilot", wirepilotTexts_pt],
    ["thermostat", thermostatTexts_pt],
    ["heater", heaterTexts_pt],
    ["doorkeeper", doorkeeperTexts_pt],
    ["doorCalls", doorCallsTexts_pt],
    ["alerts", alertsTexts_pt],
  ],
};

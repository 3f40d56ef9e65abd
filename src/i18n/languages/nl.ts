import { nl } from "date-fns/locale/nl";
import { accountTexts_nl } from "../account/nl";
import { addProductTexts_nl } from "../addProduct/nl";
import { alertsTexts_nl } from "../alerts/nl";
import { bluetoothTexts_nl } from "../bluetooth/nl";
import { catalogueTexts_nl } from "../catalogue/nl";
import { doorCallsTexts_nl } from "../doorCalls/nl";
import { doorkeeperTexts_nl } from "../doorkeeper/nl";
import { heaterTexts_nl } from "../heater/nl";
import { motorErrorTexts_nl } from "../motor/errors/nl";
import { motorGuideTexts_nl } from "../motor/nl";
import { motorQuestionTexts_nl } from "../motor/questionnaire/nl";
import { orbelleTexts_nl } from "../orbelle/nl";
import { productKavelaTexts_nl } from "../productKavela/nl";
import { productRelatedTexts_nl } from "../productRelated/nl";
import { productTypesTexts_nl } from "../productTypes/nl";
import { qrbasicTexts_nl } from "../qrbasic/nl";
import { ratingTexts_nl } from "../rating/nl";
import { scenariosTexts_nl } from "../scenarios/nl";
import { statusesTexts_nl } from "../statuses/nl";
import { thermostatTexts_nl } from "../thermostat/nl";
import { translationTexts_nl } from "../translation/nl";
import type { LanguageTexts } from "../types";
import { wirepilotTexts_nl } from "../wirepilot/nl";

export const texts: LanguageTexts = {
  dates: nl,
  tables: [
    ["translation", translationTexts_nl],
    ["productKavela", productKavelaTexts_nl],
    ["productTypes", productTypesTexts_nl],
    ["scenarios", scenariosTexts_nl],
    ["statuses", statusesTexts_nl],
    ["motor", motorGuideTexts_nl],
    ["motor", motorErrorTexts_nl],
    ["motor", motorQuestionTexts_nl],
    ["qrbasic", qrbasicTexts_nl],
    ["account", accountTexts_nl],
    ["rating", ratingTexts_nl],
    ["addProduct", addProductTexts_nl],
    ["productRelated", productRelatedTexts_nl],
    ["productRelated", catalogueTexts_nl],
    ["productKavela", catalogueTexts_nl],
    ["bluetooth", bluetoothTexts_nl],
    ["orbelle", orbelleTexts_nl],
    ["wirepilot", wirepilotTexts_nl],
    ["thermostat", thermostatTexts_nl],
    ["heater", heaterTexts_nl],
    ["doorkeeper", doorkeeperTexts_nl],
    ["doorCalls", doorCallsTexts_nl],
    ["alerts", alertsTexts_nl],
  ],
};

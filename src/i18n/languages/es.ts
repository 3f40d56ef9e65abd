import { es } from "date-fns/locale/es";
import { accountTexts_es } from "../account/es";
import { addProductTexts_es } from "../addProduct/es";
import { alertsTexts_es } from "../alerts/es";
import { bluetoothTexts_es } from "../bluetooth/es";
import { catalogueTexts_es } from "../catalogue/es";
import { doorCallsTexts_es } from "../doorCalls/es";
import { doorkeeperTexts_es } from "../doorkeeper/es";
import { heaterTexts_es } from "../heater/es";
import { motorErrorTexts_es } from "../motor/errors/es";
import { motorGuideTexts_es } from "../motor/es";
import { motorQuestionTexts_es } from "../motor/questionnaire/es";
import { orbelleTexts_es } from "../orbelle/es";
import { productKavelaTexts_es } from "../productKavela/es";
import { productRelatedTexts_es } from "../productRelated/es";
import { productTypesTexts_es } from "../productTypes/es";
import { qrbasicTexts_es } from "../qrbasic/es";
import { ratingTexts_es } from "../rating/es";
import { scenariosTexts_es } from "../scenarios/es";
import { statusesTexts_es } from "../statuses/es";
import { thermostatTexts_es } from "../thermostat/es";
import { translationTexts_es } from "../translation/es";
import type { LanguageTexts } from "../types";
import { wirepilotTexts_es } from "../wirepilot/es";

export const texts: LanguageTexts = {
  dates: es,
  tables: [
    ["translation", translationTexts_es],
    ["productKavela", productKavelaTexts_es],
    ["productTypes", productTypesTexts_es],
    ["scenarios", scenariosTexts_es],
    ["statuses", statusesTexts_es],
    ["motor", motorGuideTexts_es],
    ["motor", motorErrorTexts_es],
    ["motor", motorQuestionTexts_es],
    ["qrbasic", qrbasicTexts_es],
    ["account", accountTexts_es],
    ["rating", ratingTexts_es],
    ["addProduct", addProductTexts_es],
    ["productRelated", productRelatedTexts_es],
    ["productRelated", catalogueTexts_es],
    ["productKavela", catalogueTexts_es],
    ["bluetooth", bluetoothTexts_es],
    ["orbelle", orbelleTexts_es],
    ["wirepilot", wirepilotTexts_es],
    ["thermostat", thermostatTexts_es],
    ["heater", heaterTexts_es],
    ["doorkeeper", doorkeeperTexts_es],
    ["doorCalls", doorCallsTexts_es],
    ["alerts", alertsTexts_es],
  ],
};

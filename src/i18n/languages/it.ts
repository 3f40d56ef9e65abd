import { it } from "date-fns/locale/it";
import { accountTexts_it } from "../account/it";
import { addProductTexts_it } from "../addProduct/it";
import { alertsTexts_it } from "../alerts/it";
import { bluetoothTexts_it } from "../bluetooth/it";
import { catalogueTexts_it } from "../catalogue/it";
import { doorCallsTexts_it } from "../doorCalls/it";
import { doorkeeperTexts_it } from "../doorkeeper/it";
import { heaterTexts_it } from "../heater/it";
import { motorErrorTexts_it } from "../motor/errors/it";
import { motorGuideTexts_it } from "../motor/it";
import { motorQuestionTexts_it } from "../motor/questionnaire/it";
import { orbelleTexts_it } from "../orbelle/it";
import { productKavelaTexts_it } from "../productKavela/it";
import { productRelatedTexts_it } from "../productRelated/it";
import { productTypesTexts_it } from "../productTypes/it";
import { qrbasicTexts_it } from "../qrbasic/it";
import { ratingTexts_it } from "../rating/it";
import { scenariosTexts_it } from "../scenarios/it";
import { statusesTexts_it } from "../statuses/it";
import { thermostatTexts_it } from "../thermostat/it";
import { translationTexts_it } from "../translation/it";
import type { LanguageTexts } from "../types";
import { wirepilotTexts_it } from "../wirepilot/it";

export const texts: LanguageTexts = {
  dates: it,
  tables: [
    ["translation", translationTexts_it],
    ["productKavela", productKavelaTexts_it],
    ["productTypes", productTypesTexts_it],
    ["scenarios", scenariosTexts_it],
    ["statuses", statusesTexts_it],
    ["motor", motorGuideTexts_it],
    ["motor", motorErrorTexts_it],
    ["motor", motorQuestionTexts_it],
    ["qrbasic", qrbasicTexts_it],
    ["account", accountTexts_it],
    ["rating", ratingTexts_it],
    ["addProduct", addProductTexts_it],
    ["productRelated", productRelatedTexts_it],
    ["productRelated", catalogueTexts_it],
    ["productKavela", catalogueTexts_it],
    ["bluetooth", bluetoothTexts_it],
    ["orbelle", orbelleTexts_it],
    ["wirepilot", wirepilotTexts_it],
    ["thermostat", thermostatTexts_it],
    ["heater", heaterTexts_it],
    ["doorkeeper", doorkeeperTexts_it],
    ["doorCalls", doorCallsTexts_it],
    ["alerts", alertsTexts_it],
  ],
};

import { es } from "date-fns/locale/es";
import { accountTexts_es } from "../account/es";
import { addProductTexts_es } from "../addProduct/es";
import { alertsTexts_es } from "../alerts/es";
import { bluetoothTexts_es } from "../bluetooth/es";
import { catalogueTexts_es } from "../catalogue/es";
import { completions_es } from "../completions/es";
import { doorCallsTexts_es } from "../doorCalls/es";
import { doorkeeperTexts_es } from "../doorkeeper/es";
import { heaterTexts_es } from "../heater/es";
import { motorGuideTexts_en } from "../motor/en";
import { motorErrorTexts_es } from "../motor/errors/es";
import { productKavelaTexts_es } from "../productKavela/es";
import { productRelatedTexts_es } from "../productRelated/es";
import { productTypesTexts_es } from "../productTypes/es";
import { scenariosTexts_es } from "../scenarios/es";
import { statusesTexts_es } from "../statuses/es";
import { thermostatTexts_es } from "../thermostat/es";
import { translationTexts_es } from "../translation/es";
import type { LanguageTexts } from "../types";

export const texts: LanguageTexts = {
  dates: es,
  tables: [
    ["translation", translationTexts_es],
    ["productKavela", productKavelaTexts_es],
    ["productTypes", productTypesTexts_es],
    ["scenarios", scenariosTexts_es],
    ["statuses", statusesTexts_es],
    ["motor", motorGuideTexts_en],
    ["motor", motorErrorTexts_es],
    ["account", accountTexts_es],
    ["addProduct", addProductTexts_es],
    ["productRelated", productRelatedTexts_es],
    ["productRelated", catalogueTexts_es],
    ["productKavela", catalogueTexts_es],
    ["bluetooth", bluetoothTexts_es],
    ["thermostat", thermostatTexts_es],
    ["heater", heaterTexts_es],
    ["doorkeeper", doorkeeperTexts_es],
    ["doorCalls", doorCallsTexts_es],
    ["alerts", alertsTexts_es],
  ],
  completions: completions_es,
};

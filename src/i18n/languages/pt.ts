import { pt } from "date-fns/locale/pt";
import { addProductTexts_pt } from "../addProduct/pt";
import { alertsTexts_pt } from "../alerts/pt";
import { completions_pt } from "../completions/pt";
import { doorCallsTexts_pt } from "../doorCalls/pt";
import { productKavelaTexts_pt } from "../productKavela/pt";
import { productTypesTexts_pt } from "../productTypes/pt";
import { scenariosTexts_pt } from "../scenarios/pt";
import { statusesTexts_pt } from "../statuses/pt";
import { thermostatTexts_pt } from "../thermostat/pt";
import { translationTexts_pt } from "../translation/pt";
import type { LanguageTexts } from "../types";

export const texts: LanguageTexts = {
  dates: pt,
  tables: [
    ["translation", translationTexts_pt],
    ["productKavela", productKavelaTexts_pt],
    ["productTypes", productTypesTexts_pt],
    ["scenarios", scenariosTexts_pt],
    ["statuses", statusesTexts_pt],
    ["addProduct", addProductTexts_pt],
    ["thermostat", thermostatTexts_pt],
    ["doorCalls", doorCallsTexts_pt],
    ["alerts", alertsTexts_pt],
  ],
  completions: completions_pt,
};

import { nl } from "date-fns/locale/nl";
import { addProductTexts_nl } from "../addProduct/nl";
import { alertsTexts_nl } from "../alerts/nl";
import { completions_nl } from "../completions/nl";
import { doorCallsTexts_nl } from "../doorCalls/nl";
import { productKavelaTexts_nl } from "../productKavela/nl";
import { productTypesTexts_nl } from "../productTypes/nl";
import { scenariosTexts_nl } from "../scenarios/nl";
import { statusesTexts_nl } from "../statuses/nl";
import { thermostatTexts_nl } from "../thermostat/nl";
import { translationTexts_nl } from "../translation/nl";
import type { LanguageTexts } from "../types";

export const texts: LanguageTexts = {
  dates: nl,
  tables: [
    ["translation", translationTexts_nl],
    ["productKavela", productKavelaTexts_nl],
    ["productTypes", productTypesTexts_nl],
    ["scenarios", scenariosTexts_nl],
    ["statuses", statusesTexts_nl],
    ["addProduct", addProductTexts_nl],
    ["thermostat", thermostatTexts_nl],
    ["doorCalls", doorCallsTexts_nl],
    ["alerts", alertsTexts_nl],
  ],
  completions: completions_nl,
};

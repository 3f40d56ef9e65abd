import type { TextTable } from "../types";

export const productRelatedTexts_en = {
  SELECT_PRODUCT_TITLE: "Which device do you want to add?",
  "EZSP-WIREPILOT_SHORT_DESCRIPTION": "pilot wire",
  ORBELLE_NAME: "ORBELLE",
  ORBELLE_SHORT_DESCRIPTION: "Gateway for gates and garage doors",
  GW_THERMOSTAT_NAME: "GW thermostat",
  GW_THERMOSTAT_SHORT_DESCRIPTION: "Thermostat connected through the gateway",
} satisfies TextTable;

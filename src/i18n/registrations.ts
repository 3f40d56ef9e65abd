import { account } from "./account";
import { addProduct } from "./addProduct";
import { alerts } from "./alerts";
import { bluetooth } from "./bluetooth";
import { catalogue, catalogueProductNames } from "./catalogue";
import { accountCompletions } from "./completions/account";
import { addProductCompletions } from "./completions/addProduct";
import { heaterCompletions } from "./completions/heater";
import { motorCompletions } from "./completions/motor";
import { orbelleCompletions } from "./completions/orbelle";
import { productKavelaCompletions, productRelatedCompletions } from "./completions/products";
import { ratingCompletions } from "./completions/rating";
import { scenariosCompletions } from "./completions/scenarios";
import { thermostatCompletions } from "./completions/thermostat";
import { translationCompletions } from "./completions/translation";
import { wirepilotCompletions } from "./completions/wirepilot";
import { doorCalls } from "./doorCalls";
import { doorkeeper } from "./doorkeeper";
import { heater } from "./heater";
import { motorErrors, motorGuide, motorQuestionnaire } from "./motor";
import { orbelle } from "./orbelle";
import { productKavela } from "./productKavela";
import { productRelated } from "./productRelated";
import { productTypes } from "./productTypes";
import { qrbasic } from "./qrbasic";
import { rating } from "./rating";
import { scenarios } from "./scenarios";
import { statuses } from "./statuses";
import { thermostat, thermostatEditors } from "./thermostat";
import { frenchAnswers, priceFormat, translation } from "./translation";
import type { Registration } from "./types";
import { wirepilot } from "./wirepilot";

/**
 * The app's tables, in order. Where two registrations of a namespace hold the same key in the same language,
 * the later text is shown.
 */
export const tables: readonly Registration[] = [
  translation,
  priceFormat,
  productKavela,
  productTypes,
  scenarios,
  statuses,
  frenchAnswers,
  motorGuide,
  motorErrors,
  qrbasic,
  account,
  rating,
  addProduct,
  productRelated,
  catalogue,
  catalogueProductNames,
  bluetooth,
  motorQuestionnaire,
  orbelle,
  wirepilot,
  thermostatEditors,
  thermostat,
  heater,
  doorkeeper,
];

/** Texts for keys that would otherwise show as they are, because the tables have them in French only. */
const completions: readonly Registration[] = [
  translationCompletions,
  ...productKavelaCompletions,
  productRelatedCompletions,
  motorCompletions,
  ratingCompletions,
  scenariosCompletions,
  orbelleCompletions,
  wirepilotCompletions,
  thermostatCompletions,
  heaterCompletions,
  accountCompletions,
  addProductCompletions,
  doorCalls,
  alerts,
];

export const registrations: readonly Registration[] = [...tables, ...completions];

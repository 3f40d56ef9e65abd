import type { Translated } from "../types";
import type { productRelatedTexts_en } from "./en";

export const productRelatedTexts_pt: Translated<typeof productRelatedTexts_en> = {
  SELECT_PRODUCT_TITLE: "Que dispositivo quer adicionar?",
  NO_OBJECT_TITLE: "Ainda não há nenhum dispositivo associado.",
  NO_OBJECT_BODY: 'Escolha > "Adicionar um produto" no menu ou prima o botão abaixo.',
  NO_OBJECT_BUTTON_LABEL: "Adicionar um dispositivo",
};

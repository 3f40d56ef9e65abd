import type { Translated } from "../types";
import type { productRelatedTexts_en } from "./en";

export const productRelatedTexts_it: Translated<typeof productRelatedTexts_en> = {
  SELECT_PRODUCT_TITLE: "Quale dispositivo vuoi aggiungere?",
  NO_OBJECT_TITLE: "Non c’è ancora nessun dispositivo associato.",
  NO_OBJECT_BODY: 'Scegli > "Aggiungi un prodotto" nel menu o premi il pulsante qui sotto.',
  NO_OBJECT_BUTTON_LABEL: "Aggiungi un dispositivo",
};

import type { Translated } from "../types";
import type { productRelatedTexts_en } from "./en";

export const productRelatedTexts_de: Translated<typeof productRelatedTexts_en> = {
  SELECT_PRODUCT_TITLE: "Welches Gerät möchten Sie hinzufügen?",
  NO_OBJECT_TITLE: "Es ist noch kein Gerät verknüpft.",
  NO_OBJECT_BODY: "Wählen Sie > „Produkt hinzufügen“ im Menü oder tippen Sie auf die Schaltfläche unten.",
  NO_OBJECT_BUTTON_LABEL: "Gerät hinzufügen",
};

import type { Translated } from "../types";
import type { productRelatedTexts_en } from "./en";

export const productRelatedTexts_nl: Translated<typeof productRelatedTexts_en> = {
  SELECT_PRODUCT_TITLE: "Welk apparaat wil je toevoegen?",
  NO_OBJECT_TITLE: "Er is nog geen apparaat gekoppeld.",
  NO_OBJECT_BODY: 'Kies > "Product toevoegen" in het menu of druk op de knop hieronder.',
  NO_OBJECT_BUTTON_LABEL: "Apparaat toevoegen",
};

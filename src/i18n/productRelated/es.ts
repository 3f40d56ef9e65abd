import type { Translated } from "../types";
import type { productRelatedTexts_en } from "./en";

export const productRelatedTexts_es: Translated<typeof productRelatedTexts_en> = {
  SELECT_PRODUCT_TITLE: "¿Qué dispositivo quieres añadir?",
  NO_OBJECT_TITLE: "Todavía no hay ningún dispositivo vinculado.",
  NO_OBJECT_BODY: 'Elige > "Añadir un producto" en el menú o pulsa el botón de abajo.',
  NO_OBJECT_BUTTON_LABEL: "Añadir un dispositivo",
};

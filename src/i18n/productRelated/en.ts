import type { TextTable } from "../types";

export const productRelatedTexts_en = {
  SELECT_PRODUCT_TITLE: "Which device do you want to add?",
  NO_OBJECT_TITLE: "No device is associated yet.",
  NO_OBJECT_BODY: 'Choose > "Add a product" in the menu or press the button below.',
  NO_OBJECT_BUTTON_LABEL: "Add a device",
} satisfies TextTable;

/*
 * Prepares product names, short descriptions and empty-list texts for the `productRelated` and
 * `productKavela` namespaces. Small English and French tables are defined once and spread or
 * referenced in both exports, so one edit reaches both namespaces. The second export also reuses
 * the texts of the imported `productRelated` registration.
 */
import { productRelated } from "../productRelated";
import type { Registration, TextTable } from "../types";

/**
 * Kept apart from the next table because these two texts have no French twin here.
 */
const doorPhone_en: TextTable = {
  GLIMMERDOR_NAME: "Glimmerdor Connect 3",
  GLIMMERDOR_SHORT_DESCRIPTION: "Video Door Phone",
};

/** Products that a search or the group wizard may list without having them in the catalogue. */
const uncataloguedProducts_en: TextTable = {
  GATE_NAME: "Gate motor",
  GATE_SHORT_DESCRIPTION: "For swing and sliding gates",
  "GATE-TO-CONNECT_NAME": "Gate motor to connect",
  "GATE-TO-CONNECT_SHORT_DESCRIPTION": "Installed without internet connection",
  ORBELLE_482350_NAME: "ORBELLE",
  ORBELLE_482350_SHORT_DESCRIPTION: "Gateway for gates and garage doors",
  "EZSP-BOILER_NAME": "Boiler module",
  "EZSP-BOILER_SHORT_DESCRIPTION": "For boiler",
};

/**
 * Nothing in the `TextTable` type ties these keys to the English ones, so add a product to both
 * tables by hand, with its _NAME and its _SHORT_DESCRIPTION. This same object serves as `fr` in
 * both exports; changing it at run time would alter both.
 */
const uncataloguedProducts_fr: TextTable = {
  GATE_NAME: "Motorisation de portail",
  GATE_SHORT_DESCRIPTION: "Pour portails battants et coulissants",
  "GATE-TO-CONNECT_NAME": "Motorisation de portail à connecter",
  "GATE-TO-CONNECT_SHORT_DESCRIPTION": "Installée sans connexion internet",
  ORBELLE_482350_NAME: "ORBELLE",
  ORBELLE_482350_SHORT_DESCRIPTION: "Passerelle pour portail et porte de garage",
  "EZSP-BOILER_NAME": "Module chaudière",
  "EZSP-BOILER_SHORT_DESCRIPTION": "Pour chaudière",
};

/**
 * The English entry merges two door phone texts, eight product texts and three empty-list texts,
 * with no key in common. The words quoted in NO_OBJECT_BODY point to a menu entry, so they need to
 * follow that entry's label in each language.
 */
export const productRelatedCompletions: Registration = {
  namespace: "productRelated",
  texts: {
    en: {
      ...doorPhone_en,
      ...uncataloguedProducts_en,
      NO_OBJECT_TITLE: "No device is associated yet.",
      NO_OBJECT_BODY: 'Choose > "Add a product" in the menu or press the button below.',
      NO_OBJECT_BUTTON_LABEL: "Add a device",
    },
    fr: uncataloguedProducts_fr,
    it: {
      NO_OBJECT_TITLE: "Non c’è ancora nessun dispositivo associato.",
      NO_OBJECT_BODY: 'Scegli > "Aggiungi un prodotto" nel menu o premi il pulsante qui sotto.',
      NO_OBJECT_BUTTON_LABEL: "Aggiungi un dispositivo",
    },
    de: {
      NO_OBJECT_TITLE: "Es ist noch kein Gerät verknüpft.",
      NO_OBJECT_BODY: "Wählen Sie > „Produkt hinzufügen“ im Menü oder tippen Sie auf die Schaltfläche unten.",
      NO_OBJECT_BUTTON_LABEL: "Gerät hinzufügen",
    },
    es: {
      NO_OBJECT_TITLE: "Todavía no hay ningún dispositivo vinculado.",
      NO_OBJECT_BODY: 'Elige > "Añadir un producto" en el menú o pulsa el botón de abajo.',
      NO_OBJECT_BUTTON_LABEL: "Añadir un dispositivo",
    },
    nl: {
      NO_OBJECT_TITLE: "Er is nog geen apparaat gekoppeld.",
      NO_OBJECT_BODY: 'Kies > "Product toevoegen" in het menu of druk op de knop hieronder.',
      NO_OBJECT_BUTTON_LABEL: "Apparaat toevoegen",
    },
    pt: {
      NO_OBJECT_TITLE: "Ainda não há nenhum dispositivo associado.",
      NO_OBJECT_BODY: 'Escolha > "Adicionar um produto" no menu ou prima o botão abaixo.',
      NO_OBJECT_BUTTON_LABEL: "Adicionar um dispositivo",
    },
  },
};

/** French phones find these products among the product names already. */
export const productKavelaCompletions: readonly Registration[] = [
  { namespace: "productKavela", texts: { ...productRelated.texts, fr: uncataloguedProducts_fr } },
  { namespace: "productKavela", texts: { en: { ...doorPhone_en, ...uncataloguedProducts_en } } },
];

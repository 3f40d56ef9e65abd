/*
 * Supplies French interface texts as one constant table, grouped first by namespace and then by
 * text key. It is plain data with no functions, so a text is reached by its namespace and its
 * exact key. Product names and short descriptions are written once and spread into two namespaces,
 * so an edit to one of them shows in both. Several entries repeat, word for word, French texts
 * that the per-namespace tables for `heater`, `motor`, `orbelle` and the products also carry.
 * Change such a sentence in both places, or the wording will depend on which table answers the
 * lookup.
 */
import type { Completions } from "../types";

/** Lists look products up in two namespaces. */
const products = {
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
 * Keys are looked up as written, so the space and accent in "ERROR GÉNÉRIQUE", the lower case of
 * `gloglo` and the underscore of `_price` have to stay. Names in double braces are slots for
 * values and must not be translated: with `name` set to "Garage", COMMAND_FAILED reads "Garage :
 * la commande n’a pas été exécutée". NEXT_CAPTURE names the older capture and PREVIOUS_CAPTURE the
 * newer one, so "next" moves back in time. In `productKavela` the shared products are spread
 * first, so a key written after them would win over a shared one of the same name.
 */
export const completions_fr: Completions = {
  wirepilot: {
    NOT_DRIVEN_YET:
      "Ce module ne se commande pas encore depuis l’application : vos choix ne lui sont pas envoyés.",
  },
  qrbasic: {
    QR_EXTRA_TO_COME: "Les QR codes supplémentaires ne sont pas encore disponibles.",
    SEND_DETAILS_AGAIN: "Envoyer à nouveau",
    DETAILS_NOT_SENT:
      "Le nom, les informations et la photo pour vos visiteurs n’ont pas pu être enregistrés. Envoyez-les à nouveau, ou saisissez-les plus tard dans les paramètres de votre sonnette.",
  },
  doorkeeper: {
    CAMERA_REFUSED: "Kyvo a besoin de l’appareil photo de votre téléphone pour lire le code.",
    LEAVE_FULL_SCREEN: "Quitter le plein écran",
    FULL_SCREEN: "Plein écran",
    SHARE: "Partager",
    REPLAY: "Relire",
    PAUSE: "Pause",
    PLAY: "Lire",
    NEXT_CAPTURE: "Capture plus ancienne",
    PREVIOUS_CAPTURE: "Capture plus récente",
    CAPTURE_NOT_LOADED: "Cette capture n’a pas pu être chargée.",
    CAPTURES_NOT_LOADED: "Les photos et vidéos n’ont pas pu être chargées.",
    NO_CAPTURES: "Aucune photo ni vidéo pour le moment",
    VIDEO_OF: "Vidéo, {{time}}",
    PICTURE_OF: "Photo, {{time}}",
    YESTERDAY: "Hier",
    TODAY: "Aujourd’hui",
  },
  account: {
    UPDATE_LOGIN_DONE: "L’adresse e-mail a été modifiée",
    LOGIN_EXISTS: "Cette adresse est déjà attribuée",
    "ERROR GÉNÉRIQUE": "Une erreur inattendue est survenue.",
  },
  addProduct: {
    WIZARD_TO_COME: "Cette version de l’application ne permet pas encore d’ajouter ce produit.",
    PLACES_NOT_LOADED: "La liste des villes n’a pas pu être chargée.",
    NO_PLACES_IN_COUNTRY: "Aucune ville n’est encore proposée dans ce pays.",
    NO_PLACE_FOUND: "Aucune ville trouvée",
    GROUP_WITHOUT_MEMBERS: 'Le groupe "{{name}}" a été créé, mais ses produits n’ont pas pu être ajoutés.',
  },
  heater: {
    ADVANCED_PARAMETERS_DESCRIPTION: "Modifiez le nom, le mode et les températures de votre thermostat.",
  },
  motor: {
    "DEV SKIP AUTOLEARNING": "DEV SAUTER L’AUTOAPPRENTISSAGE",
    HISTORY_EMPTY: "Aucun événement pour le moment.",
    REMOTE_DELETE_FAILED_BODY:
      "Une télécommande restante ouvre toujours votre portail. Restez près du portail et réessayez.",
    REMOTE_DELETE_FAILED_TITLE: "Certaines télécommandes n'ont pas été supprimées",
    SETTING_NOT_TAKEN: "Votre portail a gardé son réglage. Restez à proximité et réessayez.",
    CREATE_FAILED_BODY:
      "Votre motorisation n’a pas pu être enregistrée. Vérifiez que votre téléphone est connecté à Internet et proche du portail, puis réessayez.",
    ON_Y_VA: "C’est parti ! L’auto-apprentissage va commencer.",
    NOTIFICATION_ACCEPT_BUTTON: "Ouvrir",
    CALL_DECLINE: "Ignorer",
  },
  orbelle: {
    GUIDE_SLIDE_POPUP_TITLE: "Pour un portail coulissant",
    GUIDE_SLIDE_POPUP_DESCRIPTION:
      "Fermez le portail.\nFixez l’aimant passif sur le portail et son pendant sur le pilier, avec 13 mm au maximum entre les aimants, sans qu’ils se touchent.",
    GUIDE_GARAGE_POPUP_TITLE: "Pour une porte de garage",
    GUIDE_GARAGE_POPUP_DESCRIPTION:
      "Fermez la porte.\nFixez l’aimant passif sur la porte et son pendant sur le cadre, avec 13 mm au maximum entre les aimants, sans qu’ils se touchent.",
    "CREATE ON SERVER": "Enregistrer l’appareil",
    PAYMENT_CANCELLED: "Paiement annulé",
    PAYMENT_RETRY: "Réessayer",
    PAYMENT_ABORT: "Abandonner",
  },
  productKavela: {
    ...products,
    SELECT_PRODUCT_TITLE: "Quel appareil souhaitez-vous ajouter ?",
  },
  productRelated: {
    ...products,
  },
  scenarios: {
    DELAY_MANDATORY_DESCRIPTION: "Veuillez choisir la durée du minuteur",
  },
  thermostat: {
    GIVE_NAME_TITLE: "Nouveau thermostat",
    gloglo: "Modifier le créneau",
    SAVE: "Enregistrer",
  },
  translation: {
    PLEASE_WAIT: "Veuillez patienter",
    PAGE_TO_COME: "Cette page n’existe pas encore dans cette version de l’application.",
    _price: "{{value, currency}}",
    STOP_OPEN: "Ouvert",
    STOP_CLOSED: "Fermé",
    STOP_HALF_OPEN: "Ouvert pour les piétons",
    INFORMATION: "Informations",
    MENU: "Menu",
    COMMAND_FAILED: "{{name}} : la commande n’a pas été exécutée",
    CLOSE: "Fermer",
    SHOW_PASSWORD: "Afficher le mot de passe",
    CREATE_GROUP_ERROR: "Le groupe n’a pas pu être créé",
    LOGIN_ERROR_SERVER: "Le serveur a rencontré une erreur",
    HOURS: "Heures",
    MINUTES: "Minutes",
    SECONDS: "Secondes",
    field_too_big: "Ce champ ne peut pas contenir plus de {{max}} caractères",
  },
};

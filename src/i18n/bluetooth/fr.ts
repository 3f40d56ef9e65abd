/*
 * Supplies the French wording for finding a device over Bluetooth, pairing with it and asking for
 * the permissions this takes. Both imports are type-only and are erased, so at run time the module
 * is a single constant and loading it does not pull in the English table. That table still governs
 * the code, because the constant's type is built from it with typeof. The values are plain strings
 * without placeholders, ready to show as they stand. The sibling index module files this table
 * under the code fr in the bluetooth namespace.
 */
import type { Translated } from "../types";
import type { bluetoothTexts_en } from "./en";

/**
 * Three bodies exist in two versions, and the PLAIN_ one drops what fits only a motor with its
 * remote control. ACCEPT_PAIRING_BODY speaks of "votre moteur" where PLAIN_ACCEPT_PAIRING_BODY
 * says "votre appareil", and only the longer not-found text asks for the two buttons, top left and
 * bottom right. A correction to one version therefore calls for a look at the other. These pairs
 * have no PLAIN_ title, so the one title has to suit both. Keys mix PERMISSION_ and PERMISSIONS_,
 * as in PERMISSION_KYVO_TITLE beside PERMISSIONS_KYVO_BODY, so copy a key exactly instead of
 * deriving it from its neighbour.
 */
export const bluetoothTexts_fr: Translated<typeof bluetoothTexts_en> = {
  SEARCH_A_DEVICE: "Recherche d’un appareil...",
  SEARCH_ADVICE: "Votre téléphone doit être à proximité de l’appareil",
  SCAN_COMPLETE: "Recherche terminée...",
  ADD_PRODUCT: "Ajouter l’appareil",
  WAIT_PLEASE: "Veuillez patienter quelques secondes",
  DEVICE_NOT_FOUND_TITLE: "Votre appareil ne s’affiche pas",
  REPEAT_BUTTON: "Recommencer",
  GUIDE_TITLE: "Ajouter un appareil",
  DEVICE_NOT_FOUND_MODAL_TITLE: "Objet non trouvé",
  DEVICE_NOT_FOUND_MODAL_DESCRIPTION:
    "Votre objet n’a pas été détecté en Bluetooth. Veuillez vous assurer qu’il est alimenté.\nSi c’est le cas, appuyez sur les deux boutons de la télécommande (en haut à gauche et en bas à droite) pour réactiver son Bluetooth.\nLe voyant doit alors clignoter et vous pouvez recommencer.",
  ACCEPT_PAIRING_TITLE: "Merci d’accepter l’association",
  ACCEPT_PAIRING_BODY:
    "L’association permet de communiquer avec votre moteur.\nSans elle, vous ne pourrez pas continuer.",
  PAIRING_FAILED_TITLE: "L’association n’a pas fonctionné ?",
  PAIRING_FAILED_BODY:
    "Relancez une demande d’ajout. L’installation ne peut pas se poursuivre tant que votre smartphone n’est pas associé au moteur.",
  PERMISSION_FINE_LOCATION_TITLE: "La localisation est nécessaire pour ajouter et configurer un produit Kyvo",
  PERMISSION_FINE_LOCATION_BODY:
    "Afin de permettre l’ajout d’un appareil Kyvo, vous devez autoriser l’accès à la localisation",
  PERMISSION_KYVO_TITLE: "Autorisations requises",
  PERMISSIONS_KYVO_BODY:
    "Kyvo utilise votre localisation et les appareils Wi-Fi à proximité afin d’ajouter et de configurer des appareils Kyvo.\nLes données de localisation ne sont pas conservées, ne sont pas utilisées à des fins publicitaires et ne sont pas transmises à des tiers.",
  PERMISSION_NEUTRAL_BUTTON: "Demander plus tard",
  PERMISSION_ACCEPT_BUTTON: "J’accepte",
  PERMISSION_DENY_BUTTON: "Je refuse",
  PERMISSIONS_REFUSED_TITLE: "Autorisations nécessaires",
  PERMISSIONS_REFUSED_BODY:
    "Les autorisations nécessaires (localisation et objets à proximité) n’ont pas été accordées à l’application : pour ajouter ou configurer des objets Kyvo, veuillez les autoriser dans les réglages d’autorisations de l’application sur votre téléphone.",
  PERMISSIONS_REFUSED_OPEN_SETTINGS: "Afficher les autorisations",
  BLUETOOTH_REFUSED_BODY:
    "Vous n’avez pas autorisé Kyvo à utiliser le Bluetooth. Pour ajouter ou configurer des appareils Kyvo, autorisez-le dans les réglages de l’application sur votre iPhone.",
  LOCATION_OFF_TITLE: "Activez la localisation de votre téléphone",
  LOCATION_OFF_BODY:
    "Votre téléphone ne trouve aucun appareil en Bluetooth tant que sa localisation est désactivée.",
  LOCATION_OFF_BUTTON: "Activer la localisation",
  ALREADY_HERE_IN_NOT_FOUND: "Mais un objet du même type est déjà associé à votre compte :",
  ALREADY_HERE_IN_NOT_FOUND_plural: "Mais ces objets du même type sont déjà associés à votre compte :",
  PLAIN_BLE_TESTING_CONNECTION: "Recherche de votre appareil sur le réseau Bluetooth",
  PLAIN_BLE_TESTING_FAILED: "La liaison Bluetooth de votre appareil n’est pas disponible",
  PLAIN_BLE_TESTING_NOT_CONNECTED_CHECK_ELECTRICITY: "Vérifiez que votre appareil est sous tension",
  PLAIN_BLE_ACTIVATE_BLE: "Vérifiez que le Bluetooth de votre appareil est activé",
  PLAIN_WIFI_NETWORKS_DISCOVERED: "Voici la liste des réseaux trouvés par votre appareil",
  PLAIN_WIFI_POPUP_BODY: "En connectant votre appareil au wifi, vous pouvez le commander de n’importe où 😉",
  PLAIN_DEVICE_NOT_FOUND_MODAL_DESCRIPTION:
    "Votre objet n’a pas été détecté en Bluetooth. Veuillez vous assurer qu’il est alimenté et que son Bluetooth est activé, puis recommencez.",
  PLAIN_ACCEPT_PAIRING_BODY:
    "L’association permet de communiquer avec votre appareil.\nSans elle, vous ne pourrez pas continuer.",
  PLAIN_PAIRING_FAILED_BODY:
    "Relancez une demande d’ajout. L’installation ne peut pas se poursuivre tant que votre smartphone n’est pas associé à l’appareil.",
};

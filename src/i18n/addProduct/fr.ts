/*
 * Holds the French texts for adding a product: location and wifi prompts, the search for devices
 * and its results, naming and registering them, re-association with a new router, and the weather,
 * thermostat and group-name texts. It is pure data with no logic. The English table is imported
 * with import type, so it only serves the type check and this import is erased at run time. Texts
 * are looked up by key; parts in double braces are filled in by the caller, and \n breaks the line
 * on screen.
 */
import type { Translated } from "../types";
import type { addProductTexts_en } from "./en";

/**
 * Placeholder names must stay as they are: with max = 20, FIELD_MAX_LENGTH ends in "plus de 20
 * caractères". In i18next's syntax, $t(addProduct:START_AGAIN) inserts that key's text, so the
 * message quotes "Recommencer"; NO_WIFI spells the same label out in capitals and must be changed
 * by hand with it. WIFI_IOS and WIFI_GENERIC differ just in "iPhone" against {{smartphone}}, so
 * edit both together. The plural of REGISTER_DEVICE_DESCRIPTION changes the meaning too, from the
 * last device to the first in the list. The thermostat minutes are label text; editing them
 * changes no delay.
 */
export const addProductTexts_fr: Translated<typeof addProductTexts_en> = {
  ADD_A_PRODUCT: "Ajouter un produit",
  ADD_PRODUCT_READ_MANUAL: "Veuillez lire la notice d’installation avant de procéder à l’installation",
  ADD_PRODUCT_START_CONFIGURATION: "Démarrer la configuration",
  ADD_PRODUCT_TYPE_CONFIRM: "Vous souhaitez ajouter {{description}}",
  LOCATION_ACTIVATE: "Le service de localisation doit être activé afin d’identifier votre réseau wifi",
  LOCATION_NOT_READY: "Le service de localisation ne répond pas, patientez un instant et réessayez",
  LOCATION_NEEDED:
    "Nous avons besoin d’activer la localisation de haute précision pour permettre la recherche de réseaux et ainsi rendre possible l’ajout de nouveaux objets ou fournir un nouveau réseau aux objets déjà référencés.",
  WIFI_IOS:
    "Vous allez connecter le produit au même réseau WIFI (box) que celui auquel votre iPhone est connecté.\nVeuillez saisir le mot de passe du WIFI de votre box.\n\nPour utiliser un autre réseau, fermez l’application, connectez d’abord votre iPhone à ce réseau, puis rouvrez l’application sur votre iPhone et recommencez l’ajout.\n\nRemarques :\n- votre iPhone doit être connecté au réseau WIFI de votre domicile et non au réseau mobile (4G) ;\n- le réseau WIFI doit fonctionner dans la bande des 2,4 GHz, ce qui peut nécessiter un réglage de votre box.",
  WIFI_GENERIC:
    "Vous allez connecter le produit au même réseau WIFI (box) que celui auquel votre {{smartphone}} est connecté.\nVeuillez saisir le mot de passe du WIFI de votre box.\n\nPour utiliser un autre réseau, fermez l’application, connectez d’abord votre {{smartphone}} à ce réseau, puis rouvrez l’application sur votre {{smartphone}} et recommencez l’ajout.\n\nRemarques :\n- votre {{smartphone}} doit être connecté au réseau WIFI de votre domicile et non au réseau mobile (4G) ;\n- le réseau WIFI doit fonctionner dans la bande des 2,4 GHz, ce qui peut nécessiter un réglage de votre box.",
  WIFI_IOS_CURRENT_SSID: "Votre iPhone est connecté au réseau {{network}}",
  WIFI_GENERIC_CURRENT_SSID: "Votre {{smartphone}} est connecté au réseau {{network}}",
  CURRENT_SSID_UNKNOWN: "Aucun réseau WIFI activé sur cet appareil",
  WIFI_PASSWORD: "Mot de passe WIFI de la box",
  FIELD_MAX_LENGTH: "Ce champ ne peut pas contenir plus de {{max}} caractères",
  WIFI_NO_SSID_ALERT_TITLE: "Erreur réseau WiFi",
  WIFI_NO_SSID_ALERT_BODY: "Le WiFi de votre smartphone ne semble pas être activé.",
  NO_WIFI:
    "Perte de connexion au réseau WiFi, rétablissez votre connexion au réseau WiFi sélectionné puis appuyez sur RECOMMENCER",
  START_AGAIN: "Recommencer",
  SMARTCONFIG_RUNNING: "Connexion en cours.\nLa connexion peut prendre plusieurs minutes.",
  SMARTCONFIG_EXPLANATION:
    "La connexion se déroule en deux étapes : le panneau de contrôle de votre produit apparaît à l’écran, puis votre produit signale qu’il est connecté. Reportez-vous à la notice de votre produit.",
  SMARTCONFIG_NO_DEVICE_FOUND: "Aucun appareil trouvé pendant l’association",
  SMARTCONFIG_ERROR_ADDR_IN_USE:
    'Un processus n’est pas disponible, il est peut-être déjà actif, ou des ressources nécessaires sont utilisées par une autre application.\nFermez les applications ouvertes, puis appuyez sur le bouton "$t(addProduct:START_AGAIN)".',
  NO_DEVICES_FOUND:
    "Aucun appareil trouvé pendant l’association.\nVérifiez le mot de passe saisi et la position de l’objet par rapport à la box.",
  YOUR_DEVICE_IS_PAIRED: 'Votre appareil de type "{{infos}}" est associé',
  EXPECTED_DEVICE_NOT_FOUND: 'Aucun objet de type "{{infos}}" n’a été trouvé.',
  DEVICE_RECONNECTED_TO_WIFI:
    'L’objet "{{infos}}" s’est reconnecté via le réseau que vous avez fourni pendant l’association.',
  DEVICE_RECONNECTED_TO_WIFI_plural:
    'Les objets "{{infos}}" se sont reconnectés via le réseau que vous avez fourni pendant l’association.',
  DEVICE_ALSO_FOUND: 'Un objet de type "{{infos}}" a été associé pendant la recherche.',
  DEVICE_ALSO_FOUND_plural: "Des objets ont été associés pendant la recherche :",
  KNOWN_DEVICE_RECONNECTED: "Un objet connu s’est reconnecté :",
  KNOWN_DEVICE_RECONNECTED_plural: "Des objets connus se sont reconnectés :",
  REGISTER_DEVICE_BUTTON: "Enregistrer l’appareil",
  REGISTER_DEVICE_BUTTON_plural: "Enregistrer les appareils",
  REGISTER_DEVICE_DESCRIPTION: "Vous allez enregistrer le dernier appareil",
  REGISTER_DEVICE_DESCRIPTION_plural: "Vous allez enregistrer le premier appareil de la liste",
  REGISTER_DEVICE_BUTTON_TYPE: "Enregistrer",
  REGISTER_NEXT_DEVICE: "Enregistrer l’appareil suivant",
  SUMMARY_TITLE: "Résultat de l’association",
  DEVICE_NAME: "Nommez votre appareil",
  DEVICE_NAME_TOO_SHORT: "Le nom du nouvel objet est trop court",
  DEVICE_NAME_ALREADY_IN_USE: "Ce nom est déjà attribué à un objet, veuillez modifier votre saisie",
  FINISH_PAIRING: "Terminer",
  JOB_DONE_TITLE: "Ajout terminé",
  YOUR_DEVICE_IS_REGISTRED_ON_SERVER:
    "Votre appareil est enregistré, il sera disponible dans quelques instants",
  PAIRING_COMPLETED: "ok",
  CAN_NOT_ADD_TITLE: "L’objet n’a pas pu être créé",
  GENERIC_ERROR: "Une erreur est survenue lors de la création de l’objet sur le serveur",
  OBJECT_EXIST:
    'L’équipement "{{name}}" possède la même signature numérique, il est déjà présent dans vos objets.',
  DEVICE_NAME_DESCRIPTION:
    'Choisissez bien le nom de votre appareil pour l’identifier plus facilement.\nIl vous aide lorsque plusieurs appareils sont associés, par exemple "Volet du salon".',
  WIFI_CONFIGURATION: "Wifi de vos appareils",
  CHANGE_ACCESS_POINT_WIFI:
    "1. Assurez-vous que le routeur utilisé par les appareils est débranché.\n\n2. Vérifiez que les appareils clignotent.\n\n3. Mettez en service le nouveau routeur, auquel les appareils vont se connecter.",
  WIFI_NAME_LABEL:
    "Sélectionnez le réseau Wi-Fi de votre box internet pour ajouter un accessoire.\n\nVotre téléphone doit être connecté à ce réseau et non au réseau mobile (4G), et le réseau Wi-Fi doit fonctionner dans la bande des 2,4 GHz.",
  UDP_FOUND_DEVICE: "Équipement réassocié",
  UDP_FOUND_DEVICE_plural: "Équipements réassociés",
  REASSOCIATION_OF_DEVICES: "Réassociation des appareils",
  UDP_LISTEN_FOR_DEVICES: "Recherche en cours...",
  STILL_LISTENING:
    "La recherche est toujours en cours. Appuyez sur le bouton ci-dessous une fois que tous vos appareils sont listés, ou pour arrêter la recherche.",
  SEARCH_OBJECT_EXIST: "Rechercher",
  ADD_WEATHER: "Ajouter une météo",
  ADD_WEATHER_SEARCH_PLACEHOLDER: "Saisissez une ville",
  ADD_WEATHER_POINT_SELECTED: 'Vous avez sélectionné "{{name}}"',
  WEATHER_OBJECT_CREATED: 'La météo "{{name}}" a été ajoutée',
  WEATHER_OBJECT_ALREADY_EXISTS: 'La météo "{{name}}" existe déjà',
  WEATHER_OBJECT_ADD_AGAIN: "Ajouter une autre météo",
  WEATHER_CREATED_SHOW: "Voir la météo",
  SELECT_PROBE_STEP: "Choisir la sonde de température",
  SELECT_A_PROBE: "Sélectionner parmi les sondes présentes",
  SELECT_HEATER_STEP: "Choisir un chauffage",
  SELECT_A_HEATER: "Sélectionner parmi les chauffages marche/arrêt présents",
  SELECT_THERMOSTAT_DELAY_STEP: "Inertie des éléments de chauffe de la zone principale",
  THERMOSTAT_GIVE_NAME: "Nommer le thermostat",
  THERMOSTAT_GIVE_NAME_PLACEHOLDER: "Saisissez le nom (4 car. min)",
  ADD_THERMOSTAT: "Ajouter un thermostat",
  SELECT_THERMOSTAT_DELAY_PLACEHOLDER: "Sélectionner...",
  THERMOSTAT_DELAY_LOW: "Faible (5min ; électrique)",
  THERMOSTAT_DELAY_INTERMEDIATE: "Moyenne (10min ; chaudière)",
  THERMOSTAT_DELAY_HIGH: "Élevée (20 min ; pompe à chaleur)",
  THERMOSTAT_DELAY_VERY_HIGH: "Très élevée (60 min ; autre)",
  OBJECT_HAS_SAME_NAME: 'Un objet porte déjà ce nom "{{name}}" !\nVeuillez choisir un autre nom.',
  GROUP_NAME_EMPTY: "Veuillez donner un nom au groupe",
  GROUP_NAME_TOO_SHORT: "Le nom du groupe est trop court.\n{{min}} caractères min.",
};

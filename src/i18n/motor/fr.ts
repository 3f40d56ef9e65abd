/*
 * Supplies the French wording for the gate motor screens, from board search and pairing through
 * motor test, auto-learning and wifi to settings, remotes, history and errors. It is one flat
 * object of strings with no logic: a screen picks a text by key, and the double-brace slots and
 * $t(...) references inside a text are i18next syntax, resolved when the text is looked up. The
 * English table is imported as a type only, so it shapes the keys here without being loaded at run
 * time. The settings import is a real one, because two entries take their URL from it once, when
 * the module loads.
 */
import { settings } from "@/config/settings";
import type { Translated } from "../types";
import type { motorGuideTexts_en } from "./en";

/**
 * Slot names such as {{networkName}} or {{percent}} must stay untranslated, since callers fill
 * them by name. History lines nest a second lookup: with origin HISTORY_ORIGIN_REMOTE,
 * $t(motor:{{origin}}) becomes "la télécommande", giving "Le portail s’est ouvert avec la
 * télécommande", so origin texts keep their article and lower case. Keys holding a hyphen or space
 * need quotes. Model-specific wording carries the model code inside the key, not always in the
 * same place: compare GUIDE_STEP_2_QVN-438102_TITLE with AUTOLEARN_QVN-438102_STEP_1, which counts
 * 1/2 where the general text counts 1/3. Keep <b> tags and \n breaks when rewording.
 */
export const motorGuideTexts_fr: Translated<typeof motorGuideTexts_en> = {
  // Board search
  BLE_NOT_FOUND_HELP:
    "Appuyez pendant <b>8 secondes</b> sur le bouton de la carte électronique de votre motorisation. La led <b>violette</b> clignote.",
  BLE_NOT_FOUND_HELP_MORE:
    "<b>Attention</b>, la Led ne doit pas être blanche <b>avant de procéder au reset</b>. Si c’est le cas, couper l’alimentation pendant 20 secondes.",

  // Start page and guide
  GUIDE_TITLE: "Avant de commencer",
  STEP: "Étape",
  NEXT: "Suivant",
  BEFORE_PAIRING_TITLE: "Installez votre motorisation sur votre portail",
  ALL_MANUALS_URL: settings.gateMotorPageUrl,
  BEFORE_PAIRING_BODY: "Téléchargez la notice et suivez attentivement les instructions.",
  DOWNLOAD_MANUAL: "Télécharger la notice",
  DOWNLOAD_MANUAL_POPUP_TITLE: "Télécharger la notice",
  DOWNLOAD_MANUAL_POPUP_DESCRIPTION: "Sélectionnez votre motorisation ci-dessous.",
  TAKE_YOUR_WIFI_PASSWORD_TITLE: "Notez votre mot de passe wifi",
  TAKE_YOUR_WIFI_PASSWORD_BODY:
    "Votre mot de passe wifi vous sera demandé à la fin de l’installation pour connecter votre motorisation.",
  GUIDE_STEP_1_TITLE: "Vérifiez le montage de votre motorisation",
  GUIDE_STEP_1_DESCRIPTION:
    "Assurez-vous que la motorisation est correctement montée sur le portail et que toutes les pièces sont bien serrées.",
  GUIDE_STEP_2_TITLE: "Les moteurs doivent être embrayés",
  GUIDE_STEP_2_DESCRIPTION: "Consultez la notice pour savoir comment embrayer le moteur.",
  "GUIDE_STEP_2_QVN-438101_TITLE": "Les moteurs doivent être embrayés",
  "GUIDE_STEP_2_QVN-438101_DESCRIPTION":
    "Faites glisser la languette Marix sur le côté et insérez la clé de débrayage. Tournez-la vers la gauche pour embrayer le moteur.",
  "GUIDE_STEP_2_QVN-438102_TITLE": "Le moteur doit être embrayé",
  "GUIDE_STEP_2_QVN-438102_DESCRIPTION":
    "Poussez le levier à fond pour embrayer le moteur et tournez la clé dans le sens inverse des aiguilles d’une montre pour verrouiller.",
  "GUIDE_STEP_2_QVN-438103_TITLE": "Les moteurs doivent être embrayés",
  "GUIDE_STEP_2_QVN-438103_DESCRIPTION":
    "Faites glisser la languette Marix sur le côté et insérez la clé de débrayage. Tournez-la vers la gauche pour embrayer le moteur.",
  GUIDE_STEP_3_TITLE: "Rien ne doit gêner le mouvement du portail",
  GUIDE_STEP_3_DESCRIPTION:
    "Pendant toute la durée des réglages, aucune personne ni aucun objet ne doit se trouver dans la zone de mouvement du portail.",

  // Motor test
  TEST_HEADER_TITLE: "Test de l’installation",
  TEST_TITLE: "Testez votre installation",
  TEST_DESCRIPTION:
    "Avant d’aller plus loin, vérifions ensemble les branchements électriques en ouvrant le portail.",
  TEST_BUTTON_TEST: "Tester",
  TEST_BUTTON_IGNORE: "Passer",
  TEST_CLOSING_TITLE: "Votre portail se ferme d’abord",
  TEST_CLOSING_DESCRIPTION:
    "Il doit être fermé pour montrer qu’il s’ouvre. Restez à l’écart : il se ferme maintenant, puis s’ouvre.",
  TEST_M1_TITLE: "Le premier vantail du portail s’ouvre-t-il ?",
  "TEST_M1_QVN-438102_TITLE": "Le portail s’ouvre-t-il ?",
  TEST_M1_DESCRIPTION:
    "Si le câblage est correct, le portail s’ouvre normalement. Sinon, vous entendrez le moteur tourner mais le portail ne bougera pas.",
  "TEST_M1_QVN-438102_DESCRIPTION":
    "Si le câblage est correct, le portail s’ouvre normalement. Sinon, vous entendrez le moteur tourner mais le portail ne bougera pas.",
  TEST_M1_AGAIN_TITLE: "Vérifions : le premier vantail du portail s’ouvre-t-il maintenant ?",
  "TEST_M1_QVN-438102_AGAIN_TITLE": "Vérifions : le portail s’ouvre-t-il maintenant ?",
  TEST_M1_AGAIN_DESCRIPTION:
    "Suite aux modifications apportées, le vantail de votre portail devrait s’ouvrir correctement.",
  "TEST_M1_QVN-438102_AGAIN_DESCRIPTION":
    "Suite aux modifications apportées, votre portail devrait s’ouvrir correctement.",
  TEST_AUTO_FIX_TITLE: "Correction automatique du problème",
  TEST_AUTO_FIX_DESCRIPTION: "Les réglages sont en cours de modification. La polarité va être inversée.",
  TEST_M2_TITLE: "Passons au second vantail : s’ouvre-t-il ?",
  TEST_M2_DESCRIPTION:
    "Si le câblage est correct, le portail s’ouvre normalement. Sinon, vous entendrez le moteur tourner mais le portail ne bougera pas.",
  TEST_M2_AGAIN_TITLE: "Vérifions : le second vantail du portail s’ouvre-t-il maintenant ?",
  TEST_M2_AGAIN_DESCRIPTION:
    "Suite aux modifications apportées, le vantail de votre portail devrait s’ouvrir correctement.",
  TEST_MOTOR_SUCCESS_TITLE: "Votre installation électrique est correcte !",
  TEST_MOTOR_SUCCESS_DESCRIPTION:
    "Votre portail s’ouvre correctement. L’installation se poursuit avec l’auto-apprentissage.",
  TEST_MOTOR_SUCCESS_BUTTON: "Continuer",
  CONTINUE: "Continuer",
  TEST_ERROR_TITLE: "Le portail ne s’ouvre toujours pas, vérifiez votre installation",
  TEST_ERROR_DESCRIPTION:
    "Il existe plusieurs façons de résoudre le problème.\n• Solutions : vérifiez le câblage, assurez-vous que les moteurs sont embrayés et que rien ne bloque le portail.",
  TEST_TRY_AGAIN: "Réessayer",
  GATE_DID_OPEN_QUESTION: "Votre portail s’ouvre-t-il ?",
  GATE_DID_OPEN_DESCRIPTION:
    "Si le câblage est correct, le portail s’ouvre normalement. Sinon, vous entendrez le moteur tourner mais le portail ne bougera pas.",
  GATE_DID_OPEN_OK_BUTTON: "Oui, il s’ouvre",
  GATE_DID_OPEN_ERROR_BUTTON: "Le portail ne s’ouvre pas",
  GATE_HAS_ONE_MOTOR: "Le portail n’a pas de second vantail",
  GATE_HAS_ONE_MOTOR_POPUP_TITLE: "Votre portail n’a qu’un seul vantail ?",
  GATE_HAS_ONE_MOTOR_POPUP_BODY:
    "Avec un seul vantail, un seul moteur peut être installé. La suite de l’installation sera configurée en conséquence.\nVous pourrez modifier ce réglage dans les paramètres moteur une fois l’installation terminée.",
  GATE_HAS_ONE_MOTOR_POPUP_BUTTON: "Mon portail n’a qu’un seul vantail",
  IGNORE_BUTTON: "Passer",

  // Auto-learn
  AUTOLEARN_WARNING_HEARDER: "Attention",
  AUTOLEARN_WARNING_TITLE: "Avant de commencer",
  AUTOLEARN_WARNING_DESCRIPTION:
    "- Placez-vous à proximité de votre portail\n- Vérifiez que les butées centrale et latérales sont solidement fixées au sol\n- Assurez-vous que rien ne gênera les mouvements du portail pendant toute la durée de l’auto-apprentissage",
  AUTOLEARN_WARNING_START_BUTTON: "Démarrer",
  AUTOLEARN_MAIN_HEARDER: "Auto-apprentissage",
  AUTOLEARN_MAIN_TITLE: "Auto-apprentissage en cours",
  AUTOLEARN_MAIN_DESCRIPTION: "Merci de patienter et de ne toucher à rien pendant le processus.",
  AUTOLEARN_STEP_0: "Initialisation",
  AUTOLEARN_STEP_1: "1/3 détection butée latérale",
  AUTOLEARN_STEP_1_plural: "1/3 détection butées latérales",
  "AUTOLEARN_QVN-438102_STEP_1": "1/2 Mesure de la longueur d’ouverture",
  AUTOLEARN_STEP_2: "2/3 détection de la course",
  "AUTOLEARN_QVN-438102_STEP_2": "2/2 Mesure de la longueur de fermeture",
  AUTOLEARN_STEP_3: "3/3 apprentissage ouverture fermeture",
  AUTOLEARN_COMPLETE: "Auto-apprentissage réussi !",
  AUTOLEARN_ERROR: "Une erreur est survenue",
  AUTOLEARN_ACTION_NEEDED_DONE:
    "Une fois le problème résolu, relancez un auto-apprentissage. Si l’erreur persiste, contactez le service client.",
  AUTOLEARN_ERROR_TYPE_1:
    "Lors de la phase d’initialisation, le vantail M1 n’a pas trouvé de butée après 60 secondes de fermeture.",
  AUTOLEARN_ERROR_TYPE_1_ACTION_NEEDED: "Vérifiez l’embrayage ou si une section de câble est trop faible",
  AUTOLEARN_REDO_BUTTON: "Refaire l’auto-apprentissage",
  AUTOLEARN_STOP_BUTTON: "Arrêter l’auto-apprentissage",
  GATE_MAY_MOVE_TITLE: "Votre portail est peut-être encore en mouvement",
  GATE_MAY_MOVE_BODY:
    "Éloignez-vous-en, mais restez à portée Bluetooth : l’application continue d’essayer de l’arrêter. S’il ne s’arrête pas, coupez son alimentation. Sans courant, il ne bouge plus.",
  GATE_MAY_MOVE_WITHOUT_BLUETOOTH:
    "Éloignez-vous-en. L’application ne peut pas l’arrêter, car elle ne peut pas utiliser le Bluetooth de votre téléphone. S’il ne s’arrête pas, coupez son alimentation.",
  LEARNING_STOPPED_NOTICE:
    "L’auto-apprentissage de votre portail a été arrêté parce que l’application s’était fermée. Votre portail doit encore apprendre sa course : relancez-le.",
  GATE_IS_LEARNING_TITLE: "Votre portail est en auto-apprentissage",
  GATE_IS_LEARNING_BODY:
    "Il bouge tout seul jusqu’à la fin. Rien d’autre ne peut le commander pendant ce temps.",

  // Automatic closing
  AUTOCLOSE_TITLE: "Voulez-vous que votre portail se ferme automatiquement ?",
  AUTOCLOSE_QUESTION_1: "Oui, mon portail se fermera automatiquement au bout de 30 secondes",
  AUTOCLOSE_QUESTION_2: "Non, je préfère appuyer à nouveau pour le fermer",
  AUTOCLOSE_TIP: "Cette information est toujours modifiable dans votre espace",
  AUTOCLOSE_SORRY_TITLE: "Désolé, ce n’est pas possible 😢",
  AUTOCLOSE_SORRY_DESCRIPTION:
    "Vous avez demandé la fermeture automatique de votre portail.\nPour des raisons de sécurité, la fermeture automatique n’est pas autorisée sans photocellules correctement installées.",
  AUTOCLOSE_SORRY_DESCRIPTION_DEV:
    "[DEV] il n’y a pas de vérification pour le moment, la valeur est prise en compte",

  // Bluetooth activation
  ACTIVATE_BLUETOOTH_TITLE: "Activation du Bluetooth",
  ACTIVATE_BLUETOOTH_DESCRIPTION: "Le Bluetooth est nécessaire pour configurer facilement votre objet.",
  ACTIVATE_BLUETOOTH_BUTTON: "Activer le Bluetooth",

  // Naming
  GIVE_NAME_HEADER: "Nommer l’appareil",
  GIVE_NAME_QUESTION: "Comment voulez-vous nommer votre motorisation de portail ?",
  GIVE_NAME_OPTION_1_LABEL: "Mon portail",
  GIVE_NAME_OPTION_2_LABEL: "Accès propriété",
  GIVE_NAME_CUSTOM: "Personnaliser...",

  // Wi-Fi set-up
  WIFI_HEADER_TITLE: "Connexion au wifi",
  WIFI_CHOOSE_NETWORK_TITLE: "Choisissez le réseau auquel vous souhaitez connecter votre appareil",
  WIFI_CHOOSE_NETWORK: "Choisissez votre réseau",
  WIFI_BUTTON_OK: "Oui, continuer",
  WIFI_BUTTON_CHANGE_NETWORK: "Changer de réseau wifi",
  WIFI_YOUR_NETWORK: "Votre réseau",
  WIFI_CHOOSE_NETWORK_POPUP_TITLE: "Sélectionnez un réseau wifi",
  WIFI_NETWORKS_DISCOVERED: "Voici la liste des réseaux trouvés par votre motorisation",
  WIFI_WAITING_SCAN_RESPONSE: "Recherche WIFI en cours...",
  WIFI_NO_NETWORKS_RETRY_TITLE: "Aucun réseau wifi découvert.",
  WIFI_NO_NETWORK_FOUND:
    "Aucun réseau trouvé.\nLa réception wifi est trop faible pour qu’un réseau soit détecté.",
  WIFI_PASSWORD_TITLE: "Entrez le mot de passe du réseau {{networkName}}",
  WIFI_CONNECT_BUTTON: "Connexion",
  WIFI_CONNECTING: "Connexion en cours...",
  WIFI_CONNECTING_MESSAGE: "Veuillez patienter",
  WIFI_CONNECTION_SUCCESS: "Connexion réussie",
  WIFI_AUTH_FAILED: "Échec de l’authentification",
  WIFI_AUTH_FAILED_MESSAGE: "Veuillez réessayer",
  OBJECT_EXISTS_ERROR_TITLE: "Erreur de création",
  OBJECT_EXISTS_ERROR: "Un objet avec le même identifiant est déjà présent sur le serveur.",
  WIFI_POPUP_TITLE: "Vous allez rater le plus important !",
  WIFI_POPUP_BODY:
    "En connectant votre motorisation au wifi, vous pouvez ouvrir votre portail de n’importe où : bureau, lieu de vacances, etc. Ne ratez plus jamais un colis 😉",
  WIFI_POPUP_BUTTON_OK: "Se connecter au wifi",
  PAIRING_COMPLETE: "Votre installation est terminée !",
  WIFI_TITLE: "Est-ce bien le réseau auquel vous souhaitez connecter votre appareil ?",
  WIFI_DESCRIPTION: "À définir",
  WIFI_SCANNING: "Recherche en cours...",
  WIFI_NETWORKS_DISCOVERED_PREVIOUS:
    "Choisissez un réseau WIFI parmi ceux détectés par la motorisation, ci-dessous",
  WIFI_NO_NETWORKS_RETRY_BODY: "\n\nVeuillez réessayer dans quelques secondes.",
  WIFI_NO_PASSWORD: "Mon réseau n’a pas de mot de passe",

  // Creation in the cloud
  CREATE_ON_SERVER_FIRST_HEADER: "Enregistrement",
  CREATE_ON_SERVER_FIRST_TITLE: "Identification de votre motorisation",
  CREATE_ON_SERVER_FIRST_BODY: "Cliquez sur le bouton identifier ci-dessous",
  CREATE_ON_SERVER_FIRST_BUTTON: "Identifier",
  CREATE_ON_SERVER_FIRST_PROGRESS: "En cours...",
  CREATE_ON_SERVER_FIRST_FAIL_EXISTS: "Erreur : votre motorisation est déjà associée à votre compte",
  CREATE_ON_SERVER_FIRST_FAIL_EXISTS_ELSEWHERE:
    "Erreur : votre motorisation est déjà associée à un autre utilisateur.\nVeuillez contacter le service client.\nUn e-mail contenant les informations nécessaires au service après-vente pour vous aider va être généré, merci de l’envoyer.",
  REQUESTING_TITLE: "Veuillez patienter quelques instants",
  REQUESTING_BODY: "Votre motorisation est en cours d’identification. Cela peut prendre jusqu’à une minute.",
  CYLINDER_AUTOCREATED_OK: "Objet créé",
  CYLINDER_AUTOCREATED_OBJECT_EXISTS_TITLE: "L’objet est déjà présent",
  CYLINDER_AUTOCREATED_OBJECT_EXISTS_BODY:
    "Votre motorisation est déjà connue.\nSupprimez l’objet pour continuer.",
  CREATE_ABORT_BUTTON: "Terminer",
  CYLINDER_AUTOCREATED_OBJECT_EXISTS_ELSEWHERE: "Erreur : l’objet est déjà présent sur un autre compte",
  CLIENT_SERVICE_MAIL_SUBJECT: "Kyvo - Motorisation - objet présent sur le serveur - {{userId}}",
  CLIENT_SERVICE_MAIL_BODY:
    "le moteur\n'{{motorId}}'\nest déjà présent sur un compte alors que l’utilisateur '{{userId}}' est en cours de processus d’ajout\n\nErreur signalée le {{date}}",
  CREATE_PROGRESS_SENDING: "...",
  CREATE_PROGRESS_OBJECT_EXISTS_ELSEWHERE: "Cette motorisation est déjà associée à un autre compte",
  REQUESTING: "Envoi des données",
  CREATE_DELETE_EXISTING: "Supprimer l’objet",

  // Assisted installation of jack motors
  CYLINDERS_PROBLEM_TITLE: "Avez-vous un problème avec votre motorisation à vérins ?",
  CYLINDERS_PROBLEM_BODY: "",
  CYLINDER_PROBLEM_CREATE_OBJECT_TITLE: "Ajout de l’objet",
  CYLINDER_PROBLEM_CREATE_OBJECT_BODY: "En cours ...",
  CYLINDERS_GIVE_ID_HEADER: "Identifiant de la motorisation",
  CYLINDERS_GIVE_ID_TITLE: "Veuillez indiquer ce numéro d’identifiant à notre service client.",
  CYLINDERS_GIVE_ID_BUTTON: "J’ai donné l’identifiant",
  CYLINDER_WIZARD_RESUME_HEADER: "Motorisation à vérins",
  CYLINDER_WIZARD_WAIT_FIRMWARE_UPDATE: "Demande de mise à jour",
  CYLINDER_WIZARD_WAIT_FIRMWARE_UPDATE_BODY:
    "Le service client traite votre demande et effectue plusieurs opérations.\nAttendez sa confirmation avant d’appuyer sur le bouton suivant.",
  CYLINDER_WIZARD_WAIT_FIRMWARE_UPDATE_READING: "FIRMWARE N°",
  CYLINDERS_GENERIC_HEADER: "Motorisation à vérins",
  CYLINDER_WIZARD_RESUME_TITLE: "Mise à jour effectuée",
  CYLINDER_WIZARD_RESUME_BODY:
    "Le service client a terminé les opérations. Vous pouvez reprendre l’installation de votre motorisation.",
  CYLINDER_WIZARD_RESUME_BUTTON: "Reprendre l’installation",
  CYLINDER_PHYSICAL_STOPS_HEADER: "Déterminer les butées",
  CYLINDER_PHYSICAL_STOPS_SINGLE_HEADER: "Déterminer la butée",
  CYLINDER_PHYSICAL_STOPS_TITLE_1: "Déterminez la position d’ouverture maximale pour le premier vantail.",
  CYLINDER_PHYSICAL_STOPS_BODY: "Cette position du vantail permet d’établir l’emplacement de la butée.",
  CLOSE: "Fermer",
  STOP: "Stop",
  OPEN: "Ouvrir",
  CYLINDER_PHYSICAL_STOPS_BUTTON: "Valider la position",
  CYLINDER_PHYSICAL_STOPS_TITLE_2: "Passons au second vantail : déterminez sa position d’ouverture maximale.",
  CYLINDER_PHYSICAL_STOPS_END_TITLE: "Verrouillez les butées.",
  CYLINDER_PHYSICAL_STOPS_SINGLE_END_TITLE: "Verrouillez la butée.",
  CYLINDER_PHYSICAL_STOPS_END_BODY:
    "Verrouillez fermement la butée avec une clé de 13 à l’endroit où elle s’est arrêtée. La butée est maintenant fixée. Faites de même sur l’autre moteur.",
  CANCEL_INSTALLATION_TITLE: "Êtes-vous sûr de vouloir arrêter votre installation maintenant ?",
  CANCEL_INSTALLATION_BODY: "Votre motorisation ne pourra pas s’installer correctement.",
  CANCEL_CONFIRM_BUTTON: "Arrêter l’installation",
  CANCEL: "Annuler",
  CYLINDER_STAY_CONNECTED_OR_NOT_TITLE: "Souhaitez-vous garder votre motorisation connectée ?",
  CYLINDER_STAY_CONNECTED_OR_NOT_BODY:
    "En choisissant de conserver la connexion internet de votre motorisation, vous bénéficierez de....",
  CYLINDER_STAY_CONNECTED_OR_NOT_HEADER: "Motorisation connectée",

  // Settings home
  SETTINGS_PARAMETERS_HEADER: "Paramètres de la motorisation",
  SETTINGS_REMOTE_CONTROLLER_MENU: "Télécommandes",
  SETTINGS_ADVANCED_PARAMETERS: "Paramètres avancés",
  WIFI_PARAMETER_SIGNAL: "Signal wifi",
  FIRMWARE_VERSION: "Version du firmware",
  BOARD_MODEL: "Modèle",
  PARAMETERS: "Paramètres",
  SETTINGS_SHARE_OPEN_HEADER: "Partager l’ouverture",

  // Bluetooth needed for the advanced settings
  BLE_MANDATORY_TITLE: "Êtes-vous à proximité de votre portail ?",
  BLE_MANDATORY_DESCRIPTION:
    "Pour des raisons de sécurité, le réglage des paramètres avancés s’effectue à côté de votre portail et en Bluetooth.",
  BLE_NOT_ENABLED_ON_DEVICE: "Le Bluetooth n’est pas activé sur votre appareil !",
  BLE_ACTIVATE_PLEASE: "Activez le Bluetooth sur votre appareil",
  BLE_NEAR_BUTTON_LABEL: "Oui, je suis à proximité",
  BLE_ACTIVATE_LABEL: "Activer le Bluetooth",

  // Advanced settings
  ADVANCED_PARAMETERS_HEADER: "Paramètres avancés",
  ADVANCED_PARAMETERS_DESCRIPTION:
    "Ces paramètres nécessitent l’activation du Bluetooth sur votre téléphone et sur la motorisation",
  ADVANCED_PARAMETERS_AUTO_LEARN_BUTTON: "Lancer l’auto-apprentissage",
  SETTINGS_SELF_CLOSING_MENU: "Fermeture automatique",
  SETTINGS_SELF_CLOSING_MENU_DESCRIPTION: "Fermer automatiquement votre portail après une durée définie",
  SETTINGS_SELF_CLOSING_MENU_DELAY: "Délai de fermeture",
  MOTOR_SETTINGS: "Paramètres moteur",
  ADVANCED_PARAMETERS_PHOTOELECTRIC_SENSOR: "Photocellules",
  ADVANCED_PARAMETERS_PHOTOELECTRIC_DESCRIPTION: "Activer les photocellules à l’ouverture du portail",
  ADVANCED_PARAMETERS_CLOSE_LAG: "Décalage à la fermeture",
  ADVANCED_PARAMETERS_CLOSE_LAG_DESCRIPTION:
    "À modifier si les vantaux du portail ne se ferment pas correctement l’un après l’autre",
  ADVANCED_PARAMETERS_FLASH_DELAY: "Temps de préclignotement",
  ADVANCED_PARAMETERS_FLASH_DELAY_DESCRIPTION:
    "Porter à 3 secondes le délai entre la commande d’ouverture et le mouvement du portail",
  WIFI_PARAMETERS_MENU: "Paramètres wifi",
  HISTORY_MENU_TITLE: "Historique des événements",
  BATTERY_LEVEL: "Niveau de la batterie",
  DISCONNECT_FROM_INTERNET: "Supprimer le mode connecté",
  MOTOR_SETTINGS_HEADER: "Paramètres moteur",
  ADVANCED_PARAMETERS_MOTOR_DESCRIPTION:
    "Ces paramètres sont à modifier avec parcimonie, en cas de problème ou pour une utilisation particulière. Toute modification déclenche un auto-apprentissage.",
  ADVANCED_PARAMETERS_SINGLE_WING: "Un seul vantail",
  ADVANCED_PARAMETERS_SINGLE_WING_SUBTITLE: "Un seul moteur est installé",
  ADVANCED_PARAMETERS_STRENGTH: "Force",
  ADVANCED_PARAMETERS_STRENGTH_DESCRIPTION:
    "Augmentez la valeur si votre portail s’arrête sans raison ou en cas de vent fort",
  ADVANCED_PARAMETERS_SPEED: "Vitesse",
  ADVANCED_PARAMETERS_SPEED_DESCRIPTION:
    "Attention, en augmentant la vitesse vous augmentez les risques en cas de choc.",
  ADVANCED_PARAMETERS_ACCELERATION: "Accélération",
  ADVANCED_PARAMETERS_ACCELERATION_DESCRIPTION:
    "Attention, en augmentant l’accélération vous augmentez les risques en cas d’obstacle.",
  ADVANCED_PARAMETERS_DECELERATION: "Course au ralenti",
  ADVANCED_PARAMETERS_DECELERATION_DESCRIPTION:
    "Diminuez la valeur si votre portail arrive trop vite en butée",
  ADVANCED_PARAMETERS_STOP_TOLERANCE: "Tolérance de butée",
  ADVANCED_PARAMETERS_STOP_TOLERANCE_DESCRIPTION:
    "Augmentez la valeur si vous recevez une erreur d’obstacle alors qu’il n’y en a pas et que le portail est proche de la butée",
  ADVANCED_PARAMETERS_CONFIRM_CHANGE_TITLE: "Êtes-vous sûr de vouloir modifier cette valeur ?",
  ADVANCED_PARAMETERS_CONFIRM_CHANGE_DESCRIPTION:
    "Cette modification change le comportement des moteurs de votre portail. Pour qu’elle soit prise en compte, vous devez lancer un auto-apprentissage.",
  MOTOR_SETTINGS_WARNING: "La modification de ces paramètres entraîne un auto-apprentissage.",

  // Closing delay
  DELAY_QUESTION: "Combien de temps voulez-vous que votre portail reste complètement ouvert ?",
  SECONDE: "{{value}} secondes",
  MINUTE: "{{value}} minutes",

  // Sharing the opening
  SHARE_HEADER: "Partager",
  SHARE_WITH_CODE: "Avec un code à usage unique",
  SHARE_WITH_CODE_DESCRIPTION:
    "Donnez ce code à votre invité. Il pourra ouvrir votre portail en scannant votre QR code.",
  SETTINGS_SHARE_ANSWER_QUESTION: "Combien de temps voulez-vous que ce code soit utilisable ?",
  SETTINGS_SHARE_ANSWER_1: "24h",
  SETTINGS_SHARE_ANSWER_2: "1 semaine",
  SETTINGS_SHARE_ANSWER_3: "Toujours",
  SETTINGS_SHARE_ANSWER_4: "Personnalisé",
  GENERATE_CODE: "Générer le code",
  GENERATE_CODE_POPUP_TITLE: "Code d’ouverture",
  GENERATE_CODE_POPUP_DESCRIPTION: "Envoyez ce code à la personne.",
  GENERATE_CODE_POPUP_BUTTON_COPY: "Copier le code",
  GENERATE_CODE_POPUP_BUTTON_SHARE: "Partager",
  GENERATE_CODE_POPUP_INPUT_LABEL: "Code",

  // Remote controls
  REMOTE_CONTROLLER_HEADER: "Télécommande",
  REMOTE_NEW: "Nouvelle télécommande",
  REMOTE_DELETE_ALL: "Effacer toutes les télécommandes",
  REMOTE_DELETE_TITLE: "Placez-vous à proximité de votre portail",
  REMOTE_DELETE_DESCRIPTION:
    "Afin de réaliser cette opération, vous devez vous situer à 10 mètres maximum de votre motorisation de portail.",
  REMOTE_DELETE_BUTTON: "Tout supprimer",
  REMOTE_DELETE_POPUP_TITLE: "Êtes-vous sûr de vouloir supprimer toutes vos télécommandes ?",
  REMOTE_DELETE_POPUP_PROCESS_TITLE: "Suppression en cours...",
  REMOTE_DELETE_POPUP_PROCESS_COMPLETE: "Suppression terminée !",
  ADD_REMOTE_PROGRAM_HEADER: "Programmation",
  BEFORE_STARTING: "Avant de commencer",
  ADD_REMOTE_PREPARE_DESCRIPTION:
    "Placez-vous à proximité de votre motorisation de portail, la télécommande à programmer prête en main.",
  START_BUTTON: "Démarrer",
  ADD_REMOTE_PROGRAM_TITLE_FULL: "Appuyez sur la touche de la télécommande pour l’ouverture totale",
  ADD_REMOTE_PROGRAM_DESCRIPTION_FULL:
    "Appuyez sur la touche souhaitée pour ouvrir complètement votre portail.",
  ADD_REMOTE_EXAMPLE: "Exemple",
  ADD_REMOTE_TOTAL_OPEN: "Ouverture totale",
  ADD_REMOTE_HALF_OPEN: "Ouverture piétonne",
  ADD_REMOTE_COMPLETE_TITLE:
    "La touche d’ouverture totale est acceptée 👍\nLa touche suivante est l’ouverture piétonne",
  ADD_REMOTE_COMPLETE_BODY:
    "La touche d’ouverture piétonne est attribuée automatiquement : c’est la touche qui suit celle de l’ouverture totale.",
  ADD_REMOTE_ERROR_BODY: "La télécommande n’a pas été programmée. Voulez-vous recommencer ?",
  RESTART: "Recommencer",
  ADD_REMOTE_PROGRAM_TITLE_PARTIAL:
    "Appuyez sur une autre touche de la télécommande pour l’ouverture piétonne",
  ADD_REMOTE_PROGRAM_DESCRIPTION_PARTIAL:
    "Appuyez sur la touche souhaitée pour ouvrir complètement votre portail. Elle doit être différente de celle de l’ouverture totale.",
  REMOTE_FULL_OPEN: "Ouverture du portail",
  REMOTE_FULL_OPEN_DESCRIPTION: "Programmer une touche de télécommande pour ouvrir complètement le portail",
  REMOTE_PARTIAL_OPEN: "Ouverture piétonne",
  REMOTE_PARTIAL_OPEN_DESCRIPTION:
    "Programmer une touche de télécommande pour ouvrir un seul vantail du portail",
  REMOTE_DELETE_HEADER: "Préparation",
  DELETE: "SUPPRIMER",
  PREPARE: "Préparation",
  ADD_REMOTE_PREPARE_HEADER: "Préparation",
  ADD_REMOTE_PRESS_2_BUTTONS_TITLE: "Appuyez sur les 2 touches de la télécommande",
  ADD_REMOTE_PRESS_2_BUTTONS_BODY:
    "Appuyez simultanément sur les touches en haut à gauche et en bas à droite.",
  PRESS_REMOTE_BUTTON_TITLE: "Appuyez sur la touche de la télécommande",
  PRESS_REMOTE_BUTTON_DESCRIPTION: "Appuyez sur la touche souhaitée pour ouvrir complètement votre portail.",

  // Bluetooth connection check
  BLE_TESTING_CONNECTION: "Recherche du portail sur le réseau Bluetooth",
  BLE_TESTING_SEARCH: "Recherche en cours...",
  BLE_TESTING_FAILED: "La liaison Bluetooth de votre portail n’est pas disponible",
  BLE_TESTING_NOT_CONNECTED_CHECK_ELECTRICITY: "Vérifiez que votre portail est branché électriquement",
  BLE_ACTIVATE_BLE: "Activez le Bluetooth à l’aide de la télécommande",
  BLE_ACCEPT_PAIRING: "Acceptez la demande d’appairage Bluetooth",
  BLE_REDO_TEST: "Recommencer",
  "BLE_TESTING_CONNECTION LOST": "La connexion Bluetooth a été perdue",

  // Dashboard card
  MOTOR_STATUS_closed: "Portail fermé",
  MOTOR_STATUS_closing: "Fermeture en cours",
  MOTOR_STATUS_open: "Portail ouvert",
  MOTOR_STATUS_opening: "Ouverture en cours",
  "MOTOR_STATUS_half-open": "Passage piéton ouvert",
  MOTOR_STATUS_middle: "Ouvert à {{percent}} %",
  MOTOR_STATUS_unknown: "Statut inconnu",
  MOTOR_STATUS_undefined: "",
  DISCONNECTED: "Objet déconnecté",
  WIFI_NOT_SET_TITLE: "Votre portail n’est pas connecté au wifi",
  WIFI_NOT_SET_DESCRIPTION: "Vous ne pouvez pas accéder à toutes ses fonctionnalités",
  WIFI_NOT_SET_BUTTON: "Connecter au wifi",
  ERROR_WIDGET_OK_FIXED_BUTTON: "Ok, c’est bon !",
  ERROR_WIDGET_MORE_INFOS: "En savoir plus",
  ERROR_AUTOLEARN_REQUIRED_TITLE: "Un auto-apprentissage est nécessaire",
  ERROR_AUTOLEARN_REQUIRED_BODY:
    "Vous devez relancer un auto-apprentissage complet pour utiliser votre motorisation",
  ERROR_AUTOLEARN_REQUIRED_BUTTON: "Lancer l’auto-apprentissage",
  ERROR_WIDGET_TITLE: "Trois....",

  // Maintenance card
  MAINTENANCE_WIDGET_TITLE: "Pensez-y !",
  MAINTENANCE_WIDGET_BODY: "Entretenir votre motorisation augmentera sa longévité.",
  MAINTENANCE_HOW_TO: "Comment faire ?",
  MAINTENANCE_HOW_TO_URL: settings.gateMotorPageUrl,
  MAINTENANCE_DONE_BUTTON: "C’est fait !",

  // Error screens
  ERROR_DETAILS_HEADER_TITLE: "Erreurs",
  ERROR_DETAILS_TITLE: "Une erreur est survenue",
  ERROR_CODE_PREFIX: "CODE ERREUR",
  ERROR_DETAILS_FIXED_BUTTON: "Le problème est résolu",

  // Notifications
  PN_ERROR_OK_BUTTON: "Ok, c’est réglé !",
  PN_ERROR_MORE_BUTTON: "En savoir plus",
  OBJECT_ERROR_ON: "Erreur sur",
  OBJECT_DELETED_SINCE: "Objet supprimé depuis !",
  OBJECT_DELETED: "Objet supprimé",

  // Command history
  HISTORY_GATE_OPEN: "Le portail s’est ouvert avec $t(motor:{{origin}})",
  "HISTORY_GATE_HALF-OPEN": "Le passage piéton s’est ouvert avec $t(motor:{{origin}})",
  HISTORY_GATE_CLOSE: "Le portail s’est fermé avec $t(motor:{{origin}})",
  HISTORY_GATE_STOP: "Le portail a été arrêté avec $t(motor:{{origin}})",
  HISTORY_GATE_AUTOLEARN: "Auto-apprentissage",
  HISTORY_ORIGIN_REMOTE: "la télécommande",
  HISTORY_ORIGIN_SERVER_MOBILE: "l’application Kyvo",
  HISTORY_EMPTY: "Aucun événement pour le moment.",
  REMOTE_DELETE_FAILED_BODY:
    "Une télécommande restante ouvre toujours votre portail. Restez près du portail et réessayez.",
  REMOTE_DELETE_FAILED_TITLE: "Certaines télécommandes n'ont pas été supprimées",
  SETTING_NOT_TAKEN: "Votre portail a gardé son réglage. Restez à proximité et réessayez.",
  SETTING_NOT_READ_BACK:
    "Le portail n’a pas pu confirmer ce réglage. Restez près de lui et vérifiez à nouveau.",
  SETTINGS_NOT_ALL_TAKEN: "Votre portail n’a pas confirmé tous les réglages",
  SETTINGS_TAKEN: "Pris en compte : {{settings}}.",
  SETTINGS_KEPT: "Inchangés : {{settings}}.",
  SETTINGS_NOT_READ_BACK: "Le portail n’a pas pu confirmer : {{settings}}.",
  CREATE_FAILED_BODY:
    "Votre motorisation n’a pas pu être enregistrée. Vérifiez que votre téléphone est connecté à Internet et proche du portail, puis réessayez.",
  "DEV SKIP AUTOLEARNING": "DEV SAUTER L’AUTOAPPRENTISSAGE",
  ON_Y_VA: "C’est parti ! L’auto-apprentissage va commencer.",
  NOTIFICATION_ACCEPT_BUTTON: "Ouvrir",
  CALL_DECLINE: "Ignorer",
};

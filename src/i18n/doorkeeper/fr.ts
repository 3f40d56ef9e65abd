import { settings } from "@/config/settings";
import type { Translated } from "../types";
import type { doorkeeperTexts_en } from "./en";

export const doorkeeperTexts_fr: Translated<typeof doorkeeperTexts_en> = {
  ADD_DOORKEEPER: "Ajouter un portier vidéo",
  READ_SCAN_INSTRUCTIONS:
    "Veuillez scanner le QR code situé sur votre appareil afin de l’authentifier et de lancer l’association",
  SCAN_DOORKEEPER_OK: "Votre portier vidéo est authentifié",
  SCAN_DOORKEEPER_CODE_UNKNOWN: "Le code scanné n’est pas reconnu.",
  SCAN_RESTART: "Recommencer",
  SHOW_QRCODE_TO_DOORKEEPER:
    "Présentez le QR Code affiché à votre portier vidéo.\nIl doit émettre un BIP dans les 30 s après avoir vu le code.\nUne fois le BIP émis, vous pouvez appuyer sur le bouton suivant.",
  NO_BEEP:
    "Si vous n’avez pas entendu le BIP de confirmation, appuyez sur Retour et vérifiez le mot de passe WiFi saisi",
  CREATION_COMPLETE: "Le portier vidéo a été ajouté...",
  CREATION_ERROR_GENERIC: "Une erreur est survenue lors de l’ajout du portier vidéo",
  SHOW_CREATED_DOORKEEPER: "Voir le portier vidéo",
  SETUP_TITLE: "Branchement",
  SETUP_TEXT:
    "Vérifiez que tous les branchements sur la platine sont correctement réalisés.\nEn cas de doute, veuillez consulter <1>la notice</1>.",
  CONTINUE: "Continuer",
  INSTRUCTIONS_URL: settings.pages.doorPhoneInstructions,
  PRE_INSTALL_STEP_2_TITLE: "Avant de commencer",
  PRE_INSTALL_STEP_2_TEXT:
    "Vérifiez que tous les voyants du support intelligent sont verts.\nEn cas de doute, veuillez consulter <1>la notice</1>.",
  LET_S_GO: "C’est parti !",
  ADVICES_TITLE: "Conseils",
  ADVICES_TEXT:
    "- Réglez le volume du haut-parleur de la platine de rue avant l’installation définitive.\n\n- N’orientez pas la caméra directement vers le soleil ou vers une surface réfléchissante.\n\n- Vérifiez que tous les voyants du support intelligent sont bleus.",
  WIFI_CONNECT_TITLE: "Connexion WIFI",
  WIFI_CONNECT_INNER_TITLE: "Connectez votre visiophone au WiFi",
  WIFI_CONNECT_TEXT:
    "Connectez votre visiophone au Wi-Fi :\n- allez dans le menu Wi-Fi ;\n- un QR code s’affiche à l’écran.",
  CONNECT_WIFI_LI_1_TEXT: "• Appuyez sur <1/>",
  CONNECT_WIFI_LI_2_TEXT: "• Balayez vers la gauche et appuyez sur <1/>",
  CONNECT_WIFI_LI_3_TEXT: "• Sélectionnez votre réseau WiFi puis saisissez votre mot de passe WiFi.",
  CONNECT_WIFI_LI_4_TEXT: "• Une fois enregistré, un QR code s’affiche.",
  WIFI_CONNECT_QRCODE_VISIBLE: "Le QR Code est affiché à l’écran",
  HOW_TO_NAME_YOUR_DEVICE: "Comment souhaitez-vous nommer votre appareil ?",
  DEVICE_NAME_DESCRIPTION:
    "Le nom de l’appareil permet de l’identifier plus facilement. C’est plus simple lorsque plusieurs appareils sont connectés.",
  OPTIONS_DESCRIPTION: "Votre visiophone vous permet-il d’ouvrir un",
  OPTION_GATE: "Portail",
  OPTION_DOOR: "Portillon",
  OPTIONS_UPDATED: "Option(s) mise(s) à jour",
  EVENTS: "Événements",
  TAB_ALL: "Tous",
  TAB_VIDEOS: "Vidéos",
  TAB_IMAGES: "Images",
  LAST_RING: "Quelqu’un a sonné\nà {{time}}",
  CALL_ACCEPT: "Accepter",
  CALL_DECLINE: "Refuser",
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
};

/*
 * Holds the Spanish texts for finding and pairing a device over Bluetooth, including the prompts
 * for permissions and for switching the phone's location on. It is data alone: the English table
 * is imported just for its type, so the check against it happens at compile time. Texts have no
 * placeholders, and \n separates the steps within a longer message.
 */
import type { Translated } from "../types";
import type { bluetoothTexts_en } from "./en";

/**
 * The two refusal texts send the user to different places: PERMISSIONS_REFUSED_BODY names location
 * and nearby devices in the app's permission settings, BLUETOOTH_REFUSED_BODY names Bluetooth in
 * the app's settings on an iPhone. They can't stand in for each other. Texts that say "motor" have
 * a PLAIN_ twin that says "dispositivo"; keep that difference when editing, as the plain ones
 * serve other kinds of device. Both ALREADY_HERE_IN_NOT_FOUND forms start with "Pero" because they
 * follow the news that nothing was found. The user is addressed as "tú" throughout, in commands
 * too ("pulsa", "comprueba").
 */
export const bluetoothTexts_es: Translated<typeof bluetoothTexts_en> = {
  SEARCH_A_DEVICE: "Buscando un dispositivo...",
  SEARCH_ADVICE: "Tu teléfono debe estar cerca del dispositivo",
  SCAN_COMPLETE: "Búsqueda terminada...",
  ADD_PRODUCT: "Añadir el dispositivo",
  WAIT_PLEASE: "Espera unos segundos",
  DEVICE_NOT_FOUND_TITLE: "Tu dispositivo no aparece",
  REPEAT_BUTTON: "Empezar de nuevo",
  GUIDE_TITLE: "Añadir un dispositivo",
  DEVICE_NOT_FOUND_MODAL_TITLE: "Dispositivo no encontrado",
  DEVICE_NOT_FOUND_MODAL_DESCRIPTION:
    "Tu dispositivo no se ha detectado por Bluetooth. Asegúrate de que recibe alimentación eléctrica.\nSi es así, pulsa los dos botones del mando (arriba a la izquierda y abajo a la derecha) para volver a activar su Bluetooth.\nEl indicador debe parpadear entonces y puedes empezar de nuevo.",
  ACCEPT_PAIRING_TITLE: "Acepta la vinculación, por favor",
  ACCEPT_PAIRING_BODY: "La vinculación permite comunicarse con tu motor.\nSin ella no podrás continuar.",
  PAIRING_FAILED_TITLE: "¿No se ha podido vincular?",
  PAIRING_FAILED_BODY:
    "Vuelve a enviar una solicitud para añadirlo. La instalación no puede continuar hasta que tu smartphone esté vinculado al motor.",
  PERMISSION_FINE_LOCATION_TITLE: "La ubicación es necesaria para añadir y configurar un producto Kyvo",
  PERMISSION_FINE_LOCATION_BODY:
    "Para poder añadir un dispositivo Kyvo, debes permitir el acceso a la ubicación",
  PERMISSION_KYVO_TITLE: "Permisos necesarios",
  PERMISSIONS_KYVO_BODY:
    "Kyvo usa tu ubicación y los dispositivos wifi cercanos para añadir y configurar dispositivos Kyvo.\nLos datos de ubicación no se almacenan, no se usan con fines publicitarios y no se ceden a terceros.",
  PERMISSION_NEUTRAL_BUTTON: "Preguntar más tarde",
  PERMISSION_ACCEPT_BUTTON: "Acepto",
  PERMISSION_DENY_BUTTON: "Rechazo",
  PERMISSIONS_REFUSED_TITLE: "Permisos requeridos",
  PERMISSIONS_REFUSED_BODY:
    "No se han concedido a la aplicación los permisos necesarios (ubicación y dispositivos cercanos): para añadir o configurar dispositivos Kyvo, permítelos en los ajustes de permisos de la aplicación en tu teléfono.",
  PERMISSIONS_REFUSED_OPEN_SETTINGS: "Mostrar los permisos",
  BLUETOOTH_REFUSED_BODY:
    "No has permitido que Kyvo use el Bluetooth. Para añadir o configurar dispositivos Kyvo, permítelo en los ajustes de la aplicación en tu iPhone.",
  LOCATION_OFF_TITLE: "Activa la ubicación de tu teléfono",
  LOCATION_OFF_BODY:
    "Tu teléfono no encuentra ningún dispositivo por Bluetooth mientras su ubicación está desactivada.",
  LOCATION_OFF_BUTTON: "Activar la ubicación",
  ALREADY_HERE_IN_NOT_FOUND: "Pero ya hay un dispositivo del mismo tipo vinculado a tu cuenta:",
  ALREADY_HERE_IN_NOT_FOUND_plural: "Pero estos dispositivos del mismo tipo ya están vinculados a tu cuenta:",
  PLAIN_BLE_TESTING_CONNECTION: "Buscando tu dispositivo en la red Bluetooth",
  PLAIN_BLE_TESTING_FAILED: "La conexión Bluetooth de tu dispositivo no está disponible",
  PLAIN_BLE_TESTING_NOT_CONNECTED_CHECK_ELECTRICITY: "Comprueba que tu dispositivo recibe corriente",
  PLAIN_BLE_ACTIVATE_BLE: "Comprueba que el Bluetooth de tu dispositivo está activado",
  PLAIN_WIFI_NETWORKS_DISCOVERED: "Abajo tienes la lista de las redes que ha encontrado tu dispositivo",
  PLAIN_WIFI_POPUP_BODY: "Si conectas tu dispositivo al wifi, puedes controlarlo desde cualquier lugar 😉",
  PLAIN_DEVICE_NOT_FOUND_MODAL_DESCRIPTION:
    "Tu dispositivo no se ha detectado por Bluetooth. Asegúrate de que recibe alimentación eléctrica y de que su Bluetooth está activado, y empieza de nuevo.",
  PLAIN_ACCEPT_PAIRING_BODY:
    "La vinculación permite comunicarse con tu dispositivo.\nSin ella no podrás continuar.",
  PLAIN_PAIRING_FAILED_BODY:
    "Vuelve a enviar una solicitud para añadirlo. La instalación no puede continuar hasta que tu smartphone esté vinculado al dispositivo.",
};

/*
 * Gathers Spanish texts for a range of namespaces, from the doorbell and gate screens to general
 * words such as yes and no. The outer key selects the namespace and the inner key the text, the
 * same layout as the German table. The two tables do not hold identical key sets, so a key found
 * in one cannot be assumed in the other. The account and addProduct entries repeat wording from
 * the Spanish parts of those two namespaces' own completion modules, and editing one copy leaves
 * the other as it was.
 */
import type { Completions } from "../types";

/**
 * Some entries look swapped but are right. NAME is "Apellidos", the surname, and FIRSTNAME is
 * "Nombre". NEXT_CAPTURE is "Captura anterior", the earlier capture, because moving on goes back
 * in time, while PREVIOUS_CAPTURE is the more recent one. Placeholders must survive any rewording:
 * with name given as Garaje, COMMAND_FAILED reads "Garaje: la orden no se ha ejecutado". Texts
 * that contain double quotes, such as GROUP_WITHOUT_MEMBERS, are written in single quotes so that
 * nothing needs escaping.
 */
export const completions_es: Completions = {
  qrbasic: {
    QR_EXTRA_TO_COME: "Los códigos QR adicionales todavía no están disponibles.",
    SEND_DETAILS_AGAIN: "Enviar de nuevo",
    DETAILS_NOT_SENT:
      "No se han podido guardar el nombre, la información y la foto para sus visitas. Envíelos de nuevo o introdúzcalos más tarde en los ajustes de su timbre.",
  },
  doorkeeper: {
    CAMERA_REFUSED: "Kyvo necesita la cámara de su teléfono para leer el código.",
    LEAVE_FULL_SCREEN: "Salir de pantalla completa",
    FULL_SCREEN: "Pantalla completa",
    SHARE: "Compartir",
    REPLAY: "Volver a reproducir",
    PAUSE: "Pausa",
    PLAY: "Reproducir",
    NEXT_CAPTURE: "Captura anterior",
    PREVIOUS_CAPTURE: "Captura más reciente",
    CAPTURE_NOT_LOADED: "No se ha podido cargar esta captura.",
    CAPTURES_NOT_LOADED: "No se han podido cargar las fotos y los vídeos.",
    NO_CAPTURES: "Aún no hay fotos ni vídeos",
    VIDEO_OF: "Vídeo, {{time}}",
    PICTURE_OF: "Foto, {{time}}",
    YESTERDAY: "Ayer",
    TODAY: "Hoy",
  },
  motor: {
    HISTORY_EMPTY: "Todavía no hay eventos.",
    REMOTE_DELETE_FAILED_BODY:
      "Un mando que quede sigue abriendo su portón. Quédese cerca del portón e inténtelo de nuevo.",
    REMOTE_DELETE_FAILED_TITLE: "No se han borrado todos los mandos",
    SETTING_NOT_TAKEN: "Su portón ha conservado su ajuste. Quédese cerca e inténtelo de nuevo.",
    CREATE_FAILED_BODY:
      "No se ha podido registrar la motorización. Comprueba que el teléfono tenga conexión y esté cerca de la puerta, y vuelve a intentarlo.",
  },
  account: {
    DELETE_MOBILE_CONFIRM: "¿Seguro que quieres desconectar este dispositivo?",
    UPDATE_LOGIN_DONE: "La dirección de correo electrónico se ha cambiado",
    LOGIN_EXISTS: "Esta dirección ya está asignada",
    "ERROR GÉNÉRIQUE": "Se ha producido un error inesperado.",
  },
  addProduct: {
    WIZARD_TO_COME: "Esta versión de la aplicación aún no permite añadir este producto.",
    PLACES_NOT_LOADED: "No se ha podido cargar la lista de ciudades.",
    NO_PLACES_IN_COUNTRY: "Todavía no hay ciudades disponibles en este país.",
    NO_PLACE_FOUND: "No se ha encontrado ninguna ciudad",
    GROUP_WITHOUT_MEMBERS: 'El grupo "{{name}}" se ha creado, pero no se han podido añadir sus productos.',
  },
  orbelle: {
    EXECUTE_COMMAND: "Enviar una orden",
    OPEN_STATUS: "Abierto",
    OPENING_STATUS: "Apertura en curso",
    CLOSED_STATUS: "Cerrado",
    CLOSING_STATUS: "Cierre en curso",
  },
  productKavela: {
    SELECT_PRODUCT_TITLE: "¿Qué dispositivo quieres añadir?",
    "EZSP-WIREPILOT_SHORT_DESCRIPTION": "hilo piloto",
    ORBELLE_NAME: "ORBELLE",
    ORBELLE_SHORT_DESCRIPTION: "Pasarela para portones y puertas de garaje",
    GW_THERMOSTAT_NAME: "Termostato GW",
    GW_THERMOSTAT_SHORT_DESCRIPTION: "Termostato conectado a través de la pasarela",
  },
  productRelated: {
    NO_OBJECT_TITLE: "Todavía no hay ningún dispositivo vinculado.",
    NO_OBJECT_BODY: 'Elige > "Añadir un producto" en el menú o pulsa el botón de abajo.',
    NO_OBJECT_BUTTON_LABEL: "Añadir un dispositivo",
  },
  scenarios: {
    DELAY_MANDATORY_DESCRIPTION: "Elige la duración del temporizador",
  },
  translation: {
    COMMAND_FAILED: "{{name}}: la orden no se ha ejecutado",
    YES: "Sí",
    NO: "No",
    NAME: "Apellidos",
    FIRSTNAME: "Nombre",
    CLOSE: "Cerrar",
    SHOW_PASSWORD: "Mostrar la contraseña",
    CREATE_GROUP_ERROR: "No se ha podido crear el grupo",
    LOGIN_ERROR_SERVER: "El servidor ha tenido un error",
    HOURS: "Horas",
    MINUTES: "Minutos",
    SECONDS: "Segundos",
    field_too_big: "Este campo no puede tener más de {{max}} caracteres",
  },
  wirepilot: {
    CURRENT_MODE: "Modo actual",
    CURRENT_MODE_SHORT: "Modo",
    DEVICE_ON: "Dispositivo encendido",
    DEVICE_OFF: "Dispositivo apagado",
  },
};

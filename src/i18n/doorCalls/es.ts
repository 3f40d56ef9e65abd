import type { Translated } from "../types";
import type { doorCallsTexts_en } from "./en";

export const doorCallsTexts_es: Translated<typeof doorCallsTexts_en> = {
  ANSWER: "Responder",
  HANG_UP: "Colgar",
  LOOK: "Ver quién está",
  CHANGE_SHAPE: "Cambiar el formato de la imagen",
  SNAPSHOT: "Hacer una foto",
  TALK: "Mantener pulsado para hablar",
  RECORD: "Mantener pulsado para grabar",
  LOUDSPEAKER: "Altavoz",
  SHOW_MY_PICTURE: "Mostrar mi imagen",
  HIDE_MY_PICTURE: "Ocultar mi imagen",
  COPY_DEBUG_DATA: "Copiar los datos de la llamada",
  OPEN_GATE: "Abrir el portón",
  OPEN_DOOR: "Abrir la puerta",
  NOT_REACHED: "No se puede contactar con la puerta.",
  NO_CONNECTION: "Tu teléfono no tiene conexión con el servidor. Comprueba el wifi o los datos móviles.",
  DOOR_OFFLINE: "El videoportero no está conectado.",
  CONNECTION_LOST: "Se ha perdido la conexión con la puerta.",
  CALL_REFUSED: "La puerta no ha aceptado la llamada.",
  CALL_ENDED: "La llamada ha terminado.",
  CALL_AGAIN: "Volver a llamar",
  NO_MICROPHONE: "El micrófono de tu teléfono no está disponible: ves y oyes la puerta, pero nadie te oye.",
  NO_CAMERA: "La cámara de tu teléfono no está disponible: el visitante te oye, pero no te ve.",
  CALLS: "Llamadas",
  CALL_GOES_ON: "La llamada continúa. Pulsa para volver a ella.",
};

import type { Translated } from "../types";
import type { doorCallsTexts_en } from "./en";

export const doorCallsTexts_pt: Translated<typeof doorCallsTexts_en> = {
  ANSWER: "Atender",
  HANG_UP: "Desligar",
  LOOK: "Ver quem está",
  CHANGE_SHAPE: "Mudar o formato da imagem",
  SNAPSHOT: "Tirar uma foto",
  TALK: "Manter premido para falar",
  RECORD: "Manter premido para filmar",
  LOUDSPEAKER: "Altifalante",
  SHOW_MY_PICTURE: "Mostrar a minha imagem",
  HIDE_MY_PICTURE: "Ocultar a minha imagem",
  COPY_DEBUG_DATA: "Copiar os dados da chamada",
  OPEN_GATE: "Abrir o portão",
  OPEN_DOOR: "Abrir a porta",
  NOT_REACHED: "Não é possível contactar a porta.",
  NO_CONNECTION: "O seu telefone não tem ligação ao servidor. Verifique o Wi-Fi ou os dados móveis.",
  DOOR_OFFLINE: "O videoporteiro está offline.",
  CONNECTION_LOST: "A ligação à porta foi perdida.",
  CALL_REFUSED: "A porta não aceitou a chamada.",
  CALL_ENDED: "A chamada terminou.",
  CALL_AGAIN: "Ligar de novo",
  NO_MICROPHONE: "O microfone do seu telefone não está disponível: vê e ouve a porta, mas ninguém o ouve.",
  NO_CAMERA: "A câmara do seu telefone não está disponível: o visitante ouve-o, mas não o vê.",
  CALLS: "Chamadas",
  CALL_GOES_ON: "A chamada continua. Prima para voltar a ela.",
};

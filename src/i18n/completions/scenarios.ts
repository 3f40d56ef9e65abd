import type { Registration } from "../types";

const KEY = "DELAY_MANDATORY_DESCRIPTION";

export const scenariosCompletions: Registration = {
  namespace: "scenarios",
  texts: {
    en: { [KEY]: "Please choose after how long the timer shall run" },
    fr: { [KEY]: "Veuillez choisir la durée du minuteur" },
    de: { [KEY]: "Bitte wählen Sie, nach welcher Zeit der Timer abläuft" },
    es: { [KEY]: "Elige la duración del temporizador" },
    it: { [KEY]: "Scegli la durata del timer" },
    nl: { [KEY]: "Kies hoe lang de timer loopt" },
    pt: { [KEY]: "Escolha a duração do temporizador" },
  },
};

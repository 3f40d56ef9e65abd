import type { Registration } from "../types";

/** Texts of the e-mail change, and of refusals that the namespace's own tables lack. */
export const accountCompletions: Registration = {
  namespace: "account",
  texts: {
    en: {
      UPDATE_LOGIN_DONE: "Email address has been changed",
      LOGIN_EXISTS: "This address is already assigned",
      "ERROR GÉNÉRIQUE": "An unexpected error has occurred.",
    },
    fr: {
      UPDATE_LOGIN_DONE: "L’adresse e-mail a été modifiée",
      LOGIN_EXISTS: "Cette adresse est déjà attribuée",
      "ERROR GÉNÉRIQUE": "Une erreur inattendue est survenue.",
    },
    it: {
      DELETE_MOBILE_CONFIRM: "Vuoi davvero disconnettere questo dispositivo?",
      UPDATE_LOGIN_DONE: "L’indirizzo e-mail è stato modificato",
      LOGIN_EXISTS: "Questo indirizzo è già in uso",
      "ERROR GÉNÉRIQUE": "Si è verificato un errore imprevisto.",
    },
    de: {
      DELETE_MOBILE_CONFIRM: "Möchten Sie dieses Gerät wirklich trennen?",
      UPDATE_LOGIN_DONE: "Die E-Mail-Adresse wurde geändert",
      LOGIN_EXISTS: "Diese Adresse ist bereits vergeben",
      "ERROR GÉNÉRIQUE": "Ein unerwarteter Fehler ist aufgetreten.",
    },
    es: {
      DELETE_MOBILE_CONFIRM: "¿Seguro que quieres desconectar este dispositivo?",
      UPDATE_LOGIN_DONE: "La dirección de correo electrónico se ha cambiado",
      LOGIN_EXISTS: "Esta dirección ya está asignada",
      "ERROR GÉNÉRIQUE": "Se ha producido un error inesperado.",
    },
  },
};

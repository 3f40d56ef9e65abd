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
      UPDATE_LOGIN_DONE: "L’indirizzo e-mail è stato modificato",
      LOGIN_EXISTS: "Questo indirizzo è già in uso",
      "ERROR GÉNÉRIQUE": "Si è verificato un errore imprevisto.",
    },
    de: {
      UPDATE_LOGIN_DONE: "Die E-Mail-Adresse wurde geändert",
      LOGIN_EXISTS: "Diese Adresse ist bereits vergeben",
      "ERROR GÉNÉRIQUE": "Ein unerwarteter Fehler ist aufgetreten.",
    },
    es: {
      UPDATE_LOGIN_DONE: "La dirección de correo electrónico se ha cambiado",
      LOGIN_EXISTS: "Esta dirección ya está asignada",
      "ERROR GÉNÉRIQUE": "Se ha producido un error inesperado.",
    },
  },
};

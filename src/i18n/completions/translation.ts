import type { Registration } from "../types";

/** Texts that screens ask for and that the default namespace has in French only, or not at all. */
export const translationCompletions: Registration = {
  namespace: "translation",
  texts: {
    en: {
      YES: "Yes",
      NO: "No",
      NAME: "Name",
      FIRSTNAME: "First name",
      CREATE_GROUP_ERROR: "The group could not be created",
      LOGIN_ERROR_SERVER: "The server encountered an error",
      field_too_big: "This field cannot contain more than {{max}} characters",
    },
    fr: {
      CREATE_GROUP_ERROR: "Le groupe n’a pas pu être créé",
      LOGIN_ERROR_SERVER: "Le serveur a rencontré une erreur",
      field_too_big: "Ce champ ne peut pas contenir plus de {{max}} caractères",
    },
    it: {
      YES: "Sì",
      NO: "No",
      NAME: "Cognome",
      FIRSTNAME: "Nome",
      CREATE_GROUP_ERROR: "Impossibile creare il gruppo",
      LOGIN_ERROR_SERVER: "Il server ha riscontrato un errore",
      field_too_big: "Questo campo non può contenere più di {{max}} caratteri",
    },
    de: {
      YES: "Ja",
      NO: "Nein",
      NAME: "Name",
      FIRSTNAME: "Vorname",
      CREATE_GROUP_ERROR: "Die Gruppe konnte nicht erstellt werden",
      LOGIN_ERROR_SERVER: "Auf dem Server ist ein Fehler aufgetreten",
      field_too_big: "Dieses Feld darf höchstens {{max}} Zeichen enthalten",
    },
    es: {
      YES: "Sí",
      NO: "No",
      NAME: "Apellidos",
      FIRSTNAME: "Nombre",
      CREATE_GROUP_ERROR: "No se ha podido crear el grupo",
      LOGIN_ERROR_SERVER: "El servidor ha tenido un error",
      field_too_big: "Este campo no puede tener más de {{max}} caracteres",
    },
    nl: {
      YES: "Ja",
      NO: "Nee",
      NAME: "Achternaam",
      FIRSTNAME: "Voornaam",
      CREATE_GROUP_ERROR: "De groep kon niet worden aangemaakt",
      LOGIN_ERROR_SERVER: "Er is een fout opgetreden op de server",
      field_too_big: "Dit veld mag niet meer dan {{max}} tekens bevatten",
    },
    pt: {
      YES: "Sim",
      NO: "Não",
      NAME: "Apelido",
      FIRSTNAME: "Nome próprio",
      CREATE_GROUP_ERROR: "Não foi possível criar o grupo",
      LOGIN_ERROR_SERVER: "O servidor encontrou um erro",
      field_too_big: "Este campo não pode ter mais de {{max}} caracteres",
    },
  },
};

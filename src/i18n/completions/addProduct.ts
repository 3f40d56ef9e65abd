import type { Registration } from "../types";

/** What the catalogue and its small wizards say when something is missing or fails. */
export const addProductCompletions: Registration = {
  namespace: "addProduct",
  texts: {
    en: {
      WIZARD_TO_COME: "This version of the app can’t add this product yet.",
      PLACES_NOT_LOADED: "The list of cities could not be loaded.",
      NO_PLACES_IN_COUNTRY: "There is no city to choose in this country yet.",
      NO_PLACE_FOUND: "No city found",
      TRY_AGAIN: "Try again",
      GROUP_WITHOUT_MEMBERS: 'The group "{{name}}" has been created, but its products could not be added.',
    },
    fr: {
      WIZARD_TO_COME: "Cette version de l’application ne permet pas encore d’ajouter ce produit.",
      PLACES_NOT_LOADED: "La liste des villes n’a pas pu être chargée.",
      NO_PLACES_IN_COUNTRY: "Aucune ville n’est encore proposée dans ce pays.",
      NO_PLACE_FOUND: "Aucune ville trouvée",
      TRY_AGAIN: "Réessayer",
      GROUP_WITHOUT_MEMBERS: 'Le groupe "{{name}}" a été créé, mais ses produits n’ont pas pu être ajoutés.',
    },
    it: {
      WIZARD_TO_COME: "Questa versione dell’app non permette ancora di aggiungere questo prodotto.",
      PLACES_NOT_LOADED: "Impossibile caricare l’elenco delle città.",
      NO_PLACES_IN_COUNTRY: "Per questo paese non ci sono ancora città da scegliere.",
      NO_PLACE_FOUND: "Nessuna città trovata",
      TRY_AGAIN: "Riprova",
      GROUP_WITHOUT_MEMBERS:
        'Il gruppo "{{name}}" è stato creato, ma non è stato possibile aggiungere i prodotti.',
    },
    de: {
      WIZARD_TO_COME: "Diese Version der App kann dieses Produkt noch nicht hinzufügen.",
      PLACES_NOT_LOADED: "Die Liste der Städte konnte nicht geladen werden.",
      NO_PLACES_IN_COUNTRY: "Für dieses Land stehen noch keine Städte zur Auswahl.",
      NO_PLACE_FOUND: "Keine Stadt gefunden",
      TRY_AGAIN: "Erneut versuchen",
      GROUP_WITHOUT_MEMBERS:
        "Die Gruppe „{{name}}“ wurde erstellt, aber ihre Produkte konnten nicht hinzugefügt werden.",
    },
    es: {
      WIZARD_TO_COME: "Esta versión de la aplicación aún no permite añadir este producto.",
      PLACES_NOT_LOADED: "No se ha podido cargar la lista de ciudades.",
      NO_PLACES_IN_COUNTRY: "Todavía no hay ciudades disponibles en este país.",
      NO_PLACE_FOUND: "No se ha encontrado ninguna ciudad",
      TRY_AGAIN: "Intentar de nuevo",
      GROUP_WITHOUT_MEMBERS: 'El grupo "{{name}}" se ha creado, pero no se han podido añadir sus productos.',
    },
    nl: {
      WIZARD_TO_COME: "Met deze versie van de app kun je dit product nog niet toevoegen.",
      PLACES_NOT_LOADED: "De lijst met steden kon niet worden geladen.",
      NO_PLACES_IN_COUNTRY: "Voor dit land zijn er nog geen steden om uit te kiezen.",
      NO_PLACE_FOUND: "Geen stad gevonden",
      TRY_AGAIN: "Opnieuw proberen",
      GROUP_WITHOUT_MEMBERS:
        'De groep "{{name}}" is aangemaakt, maar de producten konden niet worden toegevoegd.',
    },
    pt: {
      WIZARD_TO_COME: "Esta versão da aplicação ainda não permite adicionar este produto.",
      PLACES_NOT_LOADED: "Não foi possível carregar a lista de cidades.",
      NO_PLACES_IN_COUNTRY: "Ainda não há cidades disponíveis neste país.",
      NO_PLACE_FOUND: "Nenhuma cidade encontrada",
      TRY_AGAIN: "Tentar novamente",
      GROUP_WITHOUT_MEMBERS: 'O grupo "{{name}}" foi criado, mas não foi possível adicionar os produtos.',
    },
  },
};

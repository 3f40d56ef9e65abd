/*
 * Supplies Dutch interface texts as one constant table, grouped by namespace and then by text key.
 * The type accepts a partial set of namespaces: this table has no `account` group, while the
 * Italian one does. The `orbelle` and `productRelated` groups and CREATE_FAILED_BODY under `motor`
 * repeat the Dutch texts of the per-namespace tables exactly, so a new wording has to be entered
 * twice to stay consistent.
 */
import type { Completions } from "../types";

/**
 * Three capture texts must stay distinct: CAPTURE_NOT_LOADED is about one item,
 * CAPTURES_NOT_LOADED about the whole list, and NO_CAPTURES about a list with nothing in it yet.
 * NEXT_CAPTURE is the older recording and PREVIOUS_CAPTURE the newer one, which follows a list
 * that starts with the latest. STOP_HALF_OPEN speaks of pedestrians, not of half a gate.
 * `{{time}}` is a slot, so a value of "14:05" turns VIDEO_OF into "Video, 14:05".
 */
export const completions_nl: Completions = {
  qrbasic: {
    QR_EXTRA_TO_COME: "Extra QR-codes zijn nog niet beschikbaar.",
    SEND_DETAILS_AGAIN: "Opnieuw sturen",
    DETAILS_NOT_SENT:
      "De naam, de informatie en de foto voor je bezoekers konden niet worden opgeslagen. Stuur ze opnieuw, of vul ze later in bij de instellingen van je deurbel.",
  },
  doorkeeper: {
    CAMERA_REFUSED: "Kyvo heeft de camera van je telefoon nodig om de code te lezen.",
    LEAVE_FULL_SCREEN: "Volledig scherm verlaten",
    FULL_SCREEN: "Volledig scherm",
    SHARE: "Delen",
    REPLAY: "Opnieuw afspelen",
    PAUSE: "Pauzeren",
    PLAY: "Afspelen",
    NEXT_CAPTURE: "Oudere opname",
    PREVIOUS_CAPTURE: "Nieuwere opname",
    CAPTURE_NOT_LOADED: "Deze opname kon niet worden geladen.",
    CAPTURES_NOT_LOADED: "De foto’s en video’s konden niet worden geladen.",
    NO_CAPTURES: "Nog geen foto’s of video’s",
    VIDEO_OF: "Video, {{time}}",
    PICTURE_OF: "Foto, {{time}}",
    YESTERDAY: "Gisteren",
    TODAY: "Vandaag",
  },
  motor: {
    HISTORY_EMPTY: "Er is nog niets gebeurd.",
    REMOTE_DELETE_FAILED_BODY:
      "Een overgebleven afstandsbediening opent uw poort nog steeds. Blijf bij de poort en probeer het opnieuw.",
    REMOTE_DELETE_FAILED_TITLE: "Niet alle afstandsbedieningen zijn gewist",
    SETTING_NOT_TAKEN: "Uw poort heeft haar instelling behouden. Blijf in de buurt en probeer het opnieuw.",
    CREATE_FAILED_BODY:
      "Uw motor kon niet worden geregistreerd. Controleer of uw telefoon online is en dicht bij de poort, en probeer het opnieuw.",
  },
  addProduct: {
    WIZARD_TO_COME: "Met deze versie van de app kun je dit product nog niet toevoegen.",
    PLACES_NOT_LOADED: "De lijst met steden kon niet worden geladen.",
    NO_PLACES_IN_COUNTRY: "Voor dit land zijn er nog geen steden om uit te kiezen.",
    NO_PLACE_FOUND: "Geen stad gevonden",
    GROUP_WITHOUT_MEMBERS:
      'De groep "{{name}}" is aangemaakt, maar de producten konden niet worden toegevoegd.',
  },
  orbelle: {
    EXECUTE_COMMAND: "Opdracht sturen",
    OPEN_STATUS: "Open",
    OPENING_STATUS: "Gaat open",
    CLOSED_STATUS: "Gesloten",
    CLOSING_STATUS: "Gaat dicht",
  },
  productRelated: {
    NO_OBJECT_TITLE: "Er is nog geen apparaat gekoppeld.",
    NO_OBJECT_BODY: 'Kies > "Product toevoegen" in het menu of druk op de knop hieronder.',
    NO_OBJECT_BUTTON_LABEL: "Apparaat toevoegen",
  },
  scenarios: {
    DELAY_MANDATORY_DESCRIPTION: "Kies hoe lang de timer loopt",
  },
  translation: {
    STOP_OPEN: "Open",
    STOP_CLOSED: "Gesloten",
    STOP_HALF_OPEN: "Open voor voetgangers",
    INFORMATION: "Informatie",
    MENU: "Menu",
    COMMAND_FAILED: "{{name}}: de opdracht is niet uitgevoerd",
    YES: "Ja",
    NO: "Nee",
    NAME: "Achternaam",
    FIRSTNAME: "Voornaam",
    CLOSE: "Sluiten",
    SHOW_PASSWORD: "Wachtwoord tonen",
    CREATE_GROUP_ERROR: "De groep kon niet worden aangemaakt",
    LOGIN_ERROR_SERVER: "Er is een fout opgetreden op de server",
    HOURS: "Uren",
    MINUTES: "Minuten",
    SECONDS: "Seconden",
    field_too_big: "Dit veld mag niet meer dan {{max}} tekens bevatten",
  },
  wirepilot: {
    CURRENT_MODE: "Huidige modus",
    CURRENT_MODE_SHORT: "Modus",
    DEVICE_ON: "Apparaat aan",
    DEVICE_OFF: "Apparaat uit",
  },
};

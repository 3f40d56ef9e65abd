/*
 * Supplies the Italian wording for the gate motor screens, from board search and guided
 * installation through auto-learn, Wi-Fi, settings and remote controls to the command history. It
 * is one flat table of keys and texts, typed against the English table, which is imported as a
 * type only and so adds no runtime dependency on it. Nearly all values are fixed strings. The
 * manual and maintenance links are instead both read from settings.gateMotorPageUrl once, when the
 * module is evaluated, so a later change to that setting does not reach them. Texts with double
 * braces are templates whose values are filled in at display time.
 */
import { settings } from "@/config/settings";
import type { Translated } from "../types";
import type { motorGuideTexts_en } from "./en";

/**
 * Translate the values only: keys, {{...}} names and $t(...) calls must stay exactly as written,
 * or lookups and substitutions stop matching. Model variants such as "TEST_M1_QVN-438102_TITLE"
 * sit beside a general key and are quoted because of the hyphen. History lines nest a second text
 * from the "motor" namespace: with origin HISTORY_ORIGIN_REMOTE, HISTORY_GATE_OPEN becomes "Il
 * cancello è stato aperto con il telecomando". Origin texts therefore carry their own article and
 * start in lower case, and must read well after "con". Keep \n and <b> when rewording, since they
 * carry the layout.
 */
export const motorGuideTexts_it: Translated<typeof motorGuideTexts_en> = {
  // Board search
  BLE_NOT_FOUND_HELP:
    "Premi per <b>8 secondi</b> il pulsante della scheda elettronica della motorizzazione. Il LED <b>viola</b> lampeggia.",
  BLE_NOT_FOUND_HELP_MORE:
    "<b>Attenzione</b>, il LED non deve essere bianco <b>prima di procedere al reset</b>. Se lo è, togli l’alimentazione per 20 secondi.",

  // Start page and guide
  GUIDE_TITLE: "Prima di iniziare",
  STEP: "Passo",
  NEXT: "Avanti",
  BEFORE_PAIRING_TITLE: "Installa la motorizzazione sul cancello",
  ALL_MANUALS_URL: settings.gateMotorPageUrl,
  BEFORE_PAIRING_BODY: "Scarica il manuale e segui attentamente le istruzioni.",
  DOWNLOAD_MANUAL: "Scarica le istruzioni",
  DOWNLOAD_MANUAL_POPUP_TITLE: "Scarica le istruzioni",
  DOWNLOAD_MANUAL_POPUP_DESCRIPTION: "Seleziona la tua motorizzazione qui sotto.",
  TAKE_YOUR_WIFI_PASSWORD_TITLE: "Annota la password del Wi-Fi",
  TAKE_YOUR_WIFI_PASSWORD_BODY:
    "La password del Wi-Fi ti sarà richiesta alla fine dell’installazione per connettere la motorizzazione.",
  GUIDE_STEP_1_TITLE: "Verifica il montaggio della motorizzazione",
  GUIDE_STEP_1_DESCRIPTION:
    "Assicurati che la motorizzazione sia montata correttamente sul cancello e che tutti i pezzi siano ben serrati.",
  GUIDE_STEP_2_TITLE: "I motori devono essere innestati",
  GUIDE_STEP_2_DESCRIPTION: "Consulta il manuale per sapere come innestare il motore.",
  "GUIDE_STEP_2_QVN-438101_TITLE": "I motori devono essere innestati",
  "GUIDE_STEP_2_QVN-438101_DESCRIPTION":
    "Fai scorrere di lato la linguetta Marix e inserisci la chiave di sblocco. Girala verso sinistra per innestare il motore.",
  "GUIDE_STEP_2_QVN-438102_TITLE": "Il motore deve essere innestato",
  "GUIDE_STEP_2_QVN-438102_DESCRIPTION":
    "Spingi la leva fino in fondo per innestare il motore e gira la chiave in senso antiorario per bloccare.",
  "GUIDE_STEP_2_QVN-438103_TITLE": "I motori devono essere innestati",
  "GUIDE_STEP_2_QVN-438103_DESCRIPTION":
    "Fai scorrere di lato la linguetta Marix e inserisci la chiave di sblocco. Girala verso sinistra per innestare il motore.",
  GUIDE_STEP_3_TITLE: "Nulla deve ostacolare il movimento del cancello",
  GUIDE_STEP_3_DESCRIPTION:
    "Per tutta la durata della regolazione, nessuna persona e nessun oggetto deve trovarsi nella zona di movimento del cancello.",

  // Motor test
  TEST_HEADER_TITLE: "Test dell’installazione",
  TEST_TITLE: "Prova la tua installazione",
  TEST_DESCRIPTION: "Prima di proseguire, verifichiamo insieme i collegamenti elettrici aprendo il cancello.",
  TEST_BUTTON_TEST: "Prova",
  TEST_BUTTON_IGNORE: "Salta",
  TEST_CLOSING_TITLE: "Il cancello prima si chiude",
  TEST_CLOSING_DESCRIPTION:
    "Deve essere chiuso per mostrare che si apre. Tieniti a distanza: ora si chiude, poi si apre.",
  TEST_M1_TITLE: "La prima anta del cancello si apre?",
  "TEST_M1_QVN-438102_TITLE": "Il cancello si apre?",
  TEST_M1_DESCRIPTION:
    "Se il cablaggio è corretto, il cancello si apre normalmente. Altrimenti sentirai girare il motore, ma il cancello non si muoverà.",
  "TEST_M1_QVN-438102_DESCRIPTION":
    "Se il cablaggio è corretto, il cancello si apre normalmente. Altrimenti sentirai girare il motore, ma il cancello non si muoverà.",
  TEST_M1_AGAIN_TITLE: "Verifichiamo: la prima anta del cancello ora si apre?",
  "TEST_M1_QVN-438102_AGAIN_TITLE": "Verifichiamo: il cancello ora si apre?",
  TEST_M1_AGAIN_DESCRIPTION:
    "In seguito alle modifiche apportate, l’anta del cancello dovrebbe aprirsi correttamente.",
  "TEST_M1_QVN-438102_AGAIN_DESCRIPTION":
    "In seguito alle modifiche apportate, il cancello dovrebbe aprirsi correttamente.",
  TEST_AUTO_FIX_TITLE: "Correzione automatica del problema",
  TEST_AUTO_FIX_DESCRIPTION: "Le impostazioni sono in fase di modifica. La polarità verrà invertita.",
  TEST_M2_TITLE: "Passiamo alla seconda anta: si apre?",
  TEST_M2_DESCRIPTION:
    "Se il cablaggio è corretto, il cancello si apre normalmente. Altrimenti sentirai girare il motore, ma il cancello non si muoverà.",
  TEST_M2_AGAIN_TITLE: "Verifichiamo: la seconda anta del cancello ora si apre?",
  TEST_M2_AGAIN_DESCRIPTION:
    "In seguito alle modifiche apportate, l’anta del cancello dovrebbe aprirsi correttamente.",
  TEST_MOTOR_SUCCESS_TITLE: "L’impianto elettrico è corretto!",
  TEST_MOTOR_SUCCESS_DESCRIPTION:
    "Il cancello si apre correttamente. L’installazione prosegue con l’autoapprendimento.",
  TEST_MOTOR_SUCCESS_BUTTON: "Continua",
  CONTINUE: "Continua",
  TEST_ERROR_TITLE: "Il cancello continua a non aprirsi, controlla l’installazione",
  TEST_ERROR_DESCRIPTION:
    "Esistono diversi modi per risolvere il problema.\n• Soluzioni: controlla il cablaggio, assicurati che i motori siano innestati e che nulla blocchi il cancello.",
  TEST_TRY_AGAIN: "Riprova",
  GATE_DID_OPEN_QUESTION: "Il cancello si apre?",
  GATE_DID_OPEN_DESCRIPTION:
    "Se il cablaggio è corretto, il cancello si apre normalmente. Altrimenti sentirai girare il motore, ma il cancello non si muoverà.",
  GATE_DID_OPEN_OK_BUTTON: "Sì, si apre",
  GATE_DID_OPEN_ERROR_BUTTON: "Il cancello non si apre",
  GATE_HAS_ONE_MOTOR: "Il cancello non ha una seconda anta",
  GATE_HAS_ONE_MOTOR_POPUP_TITLE: "Il cancello ha una sola anta?",
  GATE_HAS_ONE_MOTOR_POPUP_BODY:
    "Con una sola anta è possibile installare un solo motore. Il resto dell’installazione verrà configurato di conseguenza.\nPotrai modificare questa opzione nelle impostazioni del motore al termine dell’installazione.",
  GATE_HAS_ONE_MOTOR_POPUP_BUTTON: "Il mio cancello ha una sola anta",
  IGNORE_BUTTON: "Salta",

  // Auto-learn
  AUTOLEARN_WARNING_HEARDER: "Attenzione",
  AUTOLEARN_WARNING_TITLE: "Prima di iniziare",
  AUTOLEARN_WARNING_DESCRIPTION:
    "- Posizionati vicino al cancello\n- Verifica che i fermi centrale e laterali siano saldamente fissati a terra\n- Assicurati che nulla ostacoli i movimenti del cancello per tutta la durata dell’autoapprendimento",
  AUTOLEARN_WARNING_START_BUTTON: "Avvia",
  AUTOLEARN_MAIN_HEARDER: "Autoapprendimento",
  AUTOLEARN_MAIN_TITLE: "Autoapprendimento in corso",
  AUTOLEARN_MAIN_DESCRIPTION: "Attendi e non toccare nulla durante il processo.",
  AUTOLEARN_STEP_0: "Inizializzazione",
  AUTOLEARN_STEP_1: "1/3 rilevamento fermo laterale",
  AUTOLEARN_STEP_1_plural: "1/3 rilevamento fermi laterali",
  "AUTOLEARN_QVN-438102_STEP_1": "1/2 Misurazione della lunghezza di apertura",
  AUTOLEARN_STEP_2: "2/3 rilevamento della corsa",
  "AUTOLEARN_QVN-438102_STEP_2": "2/2 Misurazione della lunghezza di chiusura",
  AUTOLEARN_STEP_3: "3/3 apprendimento apertura chiusura",
  AUTOLEARN_COMPLETE: "Autoapprendimento riuscito!",
  AUTOLEARN_ERROR: "Si è verificato un errore",
  AUTOLEARN_ACTION_NEEDED_DONE:
    "Una volta risolto il problema, avvia un nuovo autoapprendimento. Se l’errore persiste, contatta il servizio clienti.",
  AUTOLEARN_ERROR_TYPE_1:
    "Durante la fase di inizializzazione, l’anta M1 non ha trovato un fermo dopo 60 secondi di chiusura.",
  AUTOLEARN_ERROR_TYPE_1_ACTION_NEEDED:
    "Verifica l’innesto del motore o se la sezione di un cavo è troppo piccola",
  AUTOLEARN_REDO_BUTTON: "Ripeti l’autoapprendimento",
  AUTOLEARN_STOP_BUTTON: "Interrompi l’autoapprendimento",
  GATE_MAY_MOVE_TITLE: "Il cancello potrebbe essere ancora in movimento",
  GATE_MAY_MOVE_BODY:
    "Tieniti a distanza, ma resta nel raggio del Bluetooth: l’app continua a provare a fermarlo. Se non si ferma, togli la corrente. Senza corrente non si muove.",
  GATE_MAY_MOVE_WITHOUT_BLUETOOTH:
    "Tieniti a distanza. L’app non può fermarlo perché non può usare il Bluetooth del telefono. Se non si ferma, togli la corrente.",
  LEARNING_STOPPED_NOTICE:
    "L’autoapprendimento del cancello è stato interrotto perché l’app si era chiusa. Il cancello deve ancora imparare il percorso: avvialo di nuovo.",
  GATE_IS_LEARNING_TITLE: "Il cancello sta imparando il percorso",
  GATE_IS_LEARNING_BODY: "Si muove da solo finché non ha finito. Nel frattempo nient’altro può muoverlo.",

  // Automatic closing
  AUTOCLOSE_TITLE: "Vuoi che il cancello si chiuda automaticamente?",
  AUTOCLOSE_QUESTION_1: "Sì, il cancello si chiuderà automaticamente dopo 30 secondi",
  AUTOCLOSE_QUESTION_2: "No, preferisco premere di nuovo per chiuderlo",
  AUTOCLOSE_TIP: "Questa informazione può essere modificata in qualsiasi momento nella tua area personale",
  AUTOCLOSE_SORRY_TITLE: "Spiacenti, non è possibile 😢",
  AUTOCLOSE_SORRY_DESCRIPTION:
    "Hai richiesto la chiusura automatica del cancello.\nPer motivi di sicurezza, la chiusura automatica non è consentita senza fotocellule installate correttamente.",
  AUTOCLOSE_SORRY_DESCRIPTION_DEV:
    "[DEV] al momento non c’è alcuna verifica, il valore viene preso in considerazione",

  // Bluetooth activation
  ACTIVATE_BLUETOOTH_TITLE: "Attivazione del Bluetooth",
  ACTIVATE_BLUETOOTH_DESCRIPTION: "Il Bluetooth è necessario per configurare facilmente il dispositivo.",
  ACTIVATE_BLUETOOTH_BUTTON: "Attiva il Bluetooth",

  // Naming
  GIVE_NAME_HEADER: "Dai un nome al dispositivo",
  GIVE_NAME_QUESTION: "Come vuoi chiamare la motorizzazione del cancello?",
  GIVE_NAME_OPTION_1_LABEL: "Il mio cancello",
  GIVE_NAME_OPTION_2_LABEL: "Accesso alla proprietà",
  GIVE_NAME_CUSTOM: "Personalizza...",

  // Wi-Fi set-up
  WIFI_HEADER_TITLE: "Connessione al Wi-Fi",
  WIFI_CHOOSE_NETWORK_TITLE: "Scegli la rete a cui vuoi connettere il dispositivo",
  WIFI_CHOOSE_NETWORK: "Scegli la tua rete",
  WIFI_BUTTON_OK: "Sì, continua",
  WIFI_BUTTON_CHANGE_NETWORK: "Cambia rete Wi-Fi",
  WIFI_YOUR_NETWORK: "La tua rete",
  WIFI_CHOOSE_NETWORK_POPUP_TITLE: "Seleziona una rete Wi-Fi",
  WIFI_NETWORKS_DISCOVERED: "Di seguito l’elenco delle reti trovate dalla motorizzazione",
  WIFI_WAITING_SCAN_RESPONSE: "Ricerca Wi-Fi in corso...",
  WIFI_NO_NETWORKS_RETRY_TITLE: "Nessuna rete Wi-Fi rilevata.",
  WIFI_NO_NETWORK_FOUND: "Nessuna rete trovata.\nLa ricezione Wi-Fi è troppo debole per rilevare una rete.",
  WIFI_PASSWORD_TITLE: "Inserisci la password della rete {{networkName}}",
  WIFI_CONNECT_BUTTON: "Connetti",
  WIFI_CONNECTING: "Connessione in corso...",
  WIFI_CONNECTING_MESSAGE: "Attendi",
  WIFI_CONNECTION_SUCCESS: "Connessione riuscita",
  WIFI_AUTH_FAILED: "Autenticazione non riuscita",
  WIFI_AUTH_FAILED_MESSAGE: "Riprova",
  OBJECT_EXISTS_ERROR_TITLE: "Errore di creazione",
  OBJECT_EXISTS_ERROR: "Un dispositivo con lo stesso identificativo è già presente sul server.",
  WIFI_POPUP_TITLE: "Ti perderai la cosa più importante!",
  WIFI_POPUP_BODY:
    "Connettendo la motorizzazione al Wi-Fi puoi aprire il cancello da qualsiasi luogo: ufficio, vacanza, ecc. Non perderai mai più un pacco 😉",
  WIFI_POPUP_BUTTON_OK: "Connetti al Wi-Fi",
  PAIRING_COMPLETE: "L’installazione è completata!",
  WIFI_TITLE: "È questa la rete a cui vuoi connettere il dispositivo?",
  WIFI_DESCRIPTION: "Da definire",
  WIFI_SCANNING: "Ricerca in corso...",
  WIFI_NETWORKS_DISCOVERED_PREVIOUS:
    "Scegli qui sotto una rete Wi-Fi tra quelle rilevate dalla motorizzazione",
  WIFI_NO_NETWORKS_RETRY_BODY: "\n\nRiprova tra qualche secondo.",
  WIFI_NO_PASSWORD: "La mia rete non ha una password",

  // Creation in the cloud
  CREATE_ON_SERVER_FIRST_HEADER: "Registrazione",
  CREATE_ON_SERVER_FIRST_TITLE: "Identificazione della motorizzazione",
  CREATE_ON_SERVER_FIRST_BODY: "Premi il pulsante Identifica qui sotto",
  CREATE_ON_SERVER_FIRST_BUTTON: "Identifica",
  CREATE_ON_SERVER_FIRST_PROGRESS: "In corso...",
  CREATE_ON_SERVER_FIRST_FAIL_EXISTS: "Errore: la motorizzazione è già associata al tuo account",
  CREATE_ON_SERVER_FIRST_FAIL_EXISTS_ELSEWHERE:
    "Errore: la motorizzazione è già associata a un altro utente.\nContatta il servizio clienti.\nVerrà generata un’e-mail con le informazioni necessarie al servizio post-vendita per aiutarti: ti preghiamo di inviarla.",
  REQUESTING_TITLE: "Attendi qualche istante",
  REQUESTING_BODY:
    "La motorizzazione è in fase di identificazione. L’operazione può richiedere fino a un minuto.",
  CYLINDER_AUTOCREATED_OK: "Dispositivo creato",
  CYLINDER_AUTOCREATED_OBJECT_EXISTS_TITLE: "Il dispositivo è già presente",
  CYLINDER_AUTOCREATED_OBJECT_EXISTS_BODY:
    "La motorizzazione è già registrata.\nElimina il dispositivo per continuare.",
  CREATE_ABORT_BUTTON: "Termina",
  CYLINDER_AUTOCREATED_OBJECT_EXISTS_ELSEWHERE: "Errore: il dispositivo è già presente su un altro account",
  CLIENT_SERVICE_MAIL_SUBJECT: "Kyvo - Motorizzazione - dispositivo presente sul server - {{userId}}",
  CLIENT_SERVICE_MAIL_BODY:
    "il motore\n'{{motorId}}'\nè già presente su un account mentre l’utente '{{userId}}' sta eseguendo la procedura di aggiunta\n\nErrore segnalato il {{date}}",
  CREATE_PROGRESS_SENDING: "...",
  CREATE_PROGRESS_OBJECT_EXISTS_ELSEWHERE: "Questa motorizzazione è già associata a un altro account",
  REQUESTING: "Invio dei dati",
  CREATE_DELETE_EXISTING: "Elimina il dispositivo",

  // Assisted installation of jack motors
  CYLINDERS_PROBLEM_TITLE: "Hai un problema con la motorizzazione a pistoni?",
  CYLINDERS_PROBLEM_BODY: "",
  CYLINDER_PROBLEM_CREATE_OBJECT_TITLE: "Aggiunta del dispositivo",
  CYLINDER_PROBLEM_CREATE_OBJECT_BODY: "In corso ...",
  CYLINDERS_GIVE_ID_HEADER: "Identificativo del motore",
  CYLINDERS_GIVE_ID_TITLE: "Comunica questo numero identificativo al nostro servizio clienti.",
  CYLINDERS_GIVE_ID_BUTTON: "Ho comunicato l’identificativo",
  CYLINDER_WIZARD_RESUME_HEADER: "Motorizzazione a pistoni",
  CYLINDER_WIZARD_WAIT_FIRMWARE_UPDATE: "Richiesta di aggiornamento",
  CYLINDER_WIZARD_WAIT_FIRMWARE_UPDATE_BODY:
    "Il servizio clienti sta elaborando la tua richiesta ed eseguendo diverse operazioni.\nAttendi la sua conferma prima di premere il pulsante Avanti.",
  CYLINDER_WIZARD_WAIT_FIRMWARE_UPDATE_READING: "FIRMWARE N.",
  CYLINDERS_GENERIC_HEADER: "Motorizzazione a pistoni",
  CYLINDER_WIZARD_RESUME_TITLE: "Aggiornamento effettuato",
  CYLINDER_WIZARD_RESUME_BODY:
    "Il servizio clienti ha terminato le operazioni. Puoi riprendere l’installazione della motorizzazione.",
  CYLINDER_WIZARD_RESUME_BUTTON: "Riprendi l’installazione",
  CYLINDER_PHYSICAL_STOPS_HEADER: "Determinare i fermi",
  CYLINDER_PHYSICAL_STOPS_SINGLE_HEADER: "Determinare il fermo",
  CYLINDER_PHYSICAL_STOPS_TITLE_1: "Determina la posizione di apertura massima della prima anta.",
  CYLINDER_PHYSICAL_STOPS_BODY:
    "Questa posizione dell’anta permette di stabilire il punto in cui collocare il fermo.",
  CLOSE: "Chiudi",
  STOP: "Stop",
  OPEN: "Apri",
  CYLINDER_PHYSICAL_STOPS_BUTTON: "Conferma la posizione",
  CYLINDER_PHYSICAL_STOPS_TITLE_2:
    "Passiamo alla seconda anta: determina la sua posizione di apertura massima.",
  CYLINDER_PHYSICAL_STOPS_END_TITLE: "Blocca i fermi.",
  CYLINDER_PHYSICAL_STOPS_SINGLE_END_TITLE: "Blocca il fermo.",
  CYLINDER_PHYSICAL_STOPS_END_BODY:
    "Blocca saldamente il fermo con una chiave da 13 nel punto in cui si è arrestato. Ora il fermo è fissato. Ripeti l’operazione sull’altro motore.",
  CANCEL_INSTALLATION_TITLE: "Vuoi davvero interrompere l’installazione adesso?",
  CANCEL_INSTALLATION_BODY: "La motorizzazione non potrà essere installata correttamente.",
  CANCEL_CONFIRM_BUTTON: "Interrompi l’installazione",
  CANCEL: "Annulla",
  CYLINDER_STAY_CONNECTED_OR_NOT_TITLE: "Vuoi mantenere connessa la motorizzazione?",
  CYLINDER_STAY_CONNECTED_OR_NOT_BODY:
    "Scegliendo di mantenere la connessione a Internet della motorizzazione potrai usufruire di....",
  CYLINDER_STAY_CONNECTED_OR_NOT_HEADER: "Motorizzazione connessa",

  // Settings home
  SETTINGS_PARAMETERS_HEADER: "Parametri della motorizzazione",
  SETTINGS_REMOTE_CONTROLLER_MENU: "Telecomandi",
  SETTINGS_ADVANCED_PARAMETERS: "Impostazioni avanzate",
  WIFI_PARAMETER_SIGNAL: "Segnale Wi-Fi",
  FIRMWARE_VERSION: "Versione del firmware",
  BOARD_MODEL: "Modello",
  PARAMETERS: "Impostazioni",
  SETTINGS_SHARE_OPEN_HEADER: "Condividi l’apertura",

  // Bluetooth needed for the advanced settings
  BLE_MANDATORY_TITLE: "Sei vicino al cancello?",
  BLE_MANDATORY_DESCRIPTION:
    "Per motivi di sicurezza, le impostazioni avanzate si modificano accanto al cancello e tramite Bluetooth.",
  BLE_NOT_ENABLED_ON_DEVICE: "Il Bluetooth non è attivo sul tuo dispositivo!",
  BLE_ACTIVATE_PLEASE: "Attiva il Bluetooth sul tuo dispositivo",
  BLE_NEAR_BUTTON_LABEL: "Sì, sono vicino",
  BLE_ACTIVATE_LABEL: "Attiva il Bluetooth",

  // Advanced settings
  ADVANCED_PARAMETERS_HEADER: "Impostazioni avanzate",
  ADVANCED_PARAMETERS_DESCRIPTION:
    "Queste impostazioni richiedono l’attivazione del Bluetooth sul telefono e sulla motorizzazione",
  ADVANCED_PARAMETERS_AUTO_LEARN_BUTTON: "Avvia l’autoapprendimento",
  SETTINGS_SELF_CLOSING_MENU: "Chiusura automatica",
  SETTINGS_SELF_CLOSING_MENU_DESCRIPTION: "Chiude automaticamente il cancello dopo un tempo definito",
  SETTINGS_SELF_CLOSING_MENU_DELAY: "Tempo di chiusura",
  MOTOR_SETTINGS: "Impostazioni del motore",
  ADVANCED_PARAMETERS_PHOTOELECTRIC_SENSOR: "Fotocellule",
  ADVANCED_PARAMETERS_PHOTOELECTRIC_DESCRIPTION: "Attiva le fotocellule all’apertura del cancello",
  ADVANCED_PARAMETERS_CLOSE_LAG: "Sfasamento in chiusura",
  ADVANCED_PARAMETERS_CLOSE_LAG_DESCRIPTION:
    "Da modificare se le ante del cancello non si chiudono correttamente una dopo l’altra",
  ADVANCED_PARAMETERS_FLASH_DELAY: "Tempo di prelampeggio",
  ADVANCED_PARAMETERS_FLASH_DELAY_DESCRIPTION:
    "Porta a 3 secondi l’intervallo tra il comando di apertura e il movimento del cancello",
  WIFI_PARAMETERS_MENU: "Impostazioni Wi-Fi",
  HISTORY_MENU_TITLE: "Cronologia degli eventi",
  BATTERY_LEVEL: "Livello della batteria",
  DISCONNECT_FROM_INTERNET: "Elimina la modalità connessa",
  MOTOR_SETTINGS_HEADER: "Impostazioni del motore",
  ADVANCED_PARAMETERS_MOTOR_DESCRIPTION:
    "Queste impostazioni vanno modificate con moderazione, in caso di problemi o per un uso particolare. Ogni modifica avvia un autoapprendimento.",
  ADVANCED_PARAMETERS_SINGLE_WING: "Una sola anta",
  ADVANCED_PARAMETERS_SINGLE_WING_SUBTITLE: "È installato un solo motore",
  ADVANCED_PARAMETERS_STRENGTH: "Forza",
  ADVANCED_PARAMETERS_STRENGTH_DESCRIPTION:
    "Aumenta il valore se il cancello si ferma senza motivo o in caso di vento forte",
  ADVANCED_PARAMETERS_SPEED: "Velocità",
  ADVANCED_PARAMETERS_SPEED_DESCRIPTION:
    "Attenzione: aumentando la velocità aumentano i rischi in caso di urto.",
  ADVANCED_PARAMETERS_ACCELERATION: "Accelerazione",
  ADVANCED_PARAMETERS_ACCELERATION_DESCRIPTION:
    "Attenzione: aumentando l’accelerazione aumentano i rischi in caso di ostacolo.",
  ADVANCED_PARAMETERS_DECELERATION: "Corsa rallentata",
  ADVANCED_PARAMETERS_DECELERATION_DESCRIPTION:
    "Riduci il valore se il cancello arriva al fermo troppo velocemente",
  ADVANCED_PARAMETERS_STOP_TOLERANCE: "Tolleranza del fermo",
  ADVANCED_PARAMETERS_STOP_TOLERANCE_DESCRIPTION:
    "Aumenta il valore se ricevi un errore di ostacolo quando non ce ne sono e il cancello è vicino al fermo",
  ADVANCED_PARAMETERS_CONFIRM_CHANGE_TITLE: "Vuoi davvero modificare questo valore?",
  ADVANCED_PARAMETERS_CONFIRM_CHANGE_DESCRIPTION:
    "Questa modifica cambia il comportamento dei motori del cancello. Perché abbia effetto, devi avviare un autoapprendimento.",
  MOTOR_SETTINGS_WARNING: "La modifica di questi parametri comporta un autoapprendimento.",

  // Closing delay
  DELAY_QUESTION: "Per quanto tempo vuoi che il cancello resti completamente aperto?",
  SECONDE: "{{value}} secondi",
  MINUTE: "{{value}} minuti",

  // Sharing the opening
  SHARE_HEADER: "Condividi",
  SHARE_WITH_CODE: "Con un codice monouso",
  SHARE_WITH_CODE_DESCRIPTION:
    "Dai questo codice al tuo ospite. Potrà aprire il cancello scansionando il tuo codice QR.",
  SETTINGS_SHARE_ANSWER_QUESTION: "Per quanto tempo vuoi che questo codice sia utilizzabile?",
  SETTINGS_SHARE_ANSWER_1: "24 ore",
  SETTINGS_SHARE_ANSWER_2: "1 settimana",
  SETTINGS_SHARE_ANSWER_3: "Sempre",
  SETTINGS_SHARE_ANSWER_4: "Personalizzato",
  GENERATE_CODE: "Genera il codice",
  GENERATE_CODE_POPUP_TITLE: "Codice di apertura",
  GENERATE_CODE_POPUP_DESCRIPTION: "Invia questo codice alla persona.",
  GENERATE_CODE_POPUP_BUTTON_COPY: "Copia il codice",
  GENERATE_CODE_POPUP_BUTTON_SHARE: "Condividi",
  GENERATE_CODE_POPUP_INPUT_LABEL: "Codice",

  // Remote controls
  REMOTE_CONTROLLER_HEADER: "Telecomando",
  REMOTE_NEW: "Nuovo telecomando",
  REMOTE_DELETE_ALL: "Cancella tutti i telecomandi",
  REMOTE_DELETE_TITLE: "Posizionati vicino al cancello",
  REMOTE_DELETE_DESCRIPTION:
    "Per eseguire questa operazione devi trovarti a una distanza massima di 10 metri dalla motorizzazione del cancello.",
  REMOTE_DELETE_BUTTON: "Elimina tutto",
  REMOTE_DELETE_POPUP_TITLE: "Vuoi davvero eliminare tutti i telecomandi?",
  REMOTE_DELETE_POPUP_PROCESS_TITLE: "Eliminazione in corso...",
  REMOTE_DELETE_POPUP_PROCESS_COMPLETE: "Eliminazione completata!",
  ADD_REMOTE_PROGRAM_HEADER: "Programmazione",
  BEFORE_STARTING: "Prima di iniziare",
  ADD_REMOTE_PREPARE_DESCRIPTION:
    "Posizionati vicino alla motorizzazione del cancello, con in mano il telecomando da programmare.",
  START_BUTTON: "Inizia",
  ADD_REMOTE_PROGRAM_TITLE_FULL: "Premi il tasto del telecomando per l’apertura totale",
  ADD_REMOTE_PROGRAM_DESCRIPTION_FULL: "Premi il tasto con cui vuoi aprire completamente il cancello.",
  ADD_REMOTE_EXAMPLE: "Esempio",
  ADD_REMOTE_TOTAL_OPEN: "Apertura totale",
  ADD_REMOTE_HALF_OPEN: "Apertura pedonale",
  ADD_REMOTE_COMPLETE_TITLE:
    "Il tasto di apertura totale è stato accettato 👍\nIl tasto successivo è l’apertura pedonale",
  ADD_REMOTE_COMPLETE_BODY:
    "Il tasto di apertura pedonale viene assegnato automaticamente: è il tasto successivo a quello di apertura totale.",
  ADD_REMOTE_ERROR_BODY: "Il telecomando non è stato programmato. Vuoi ricominciare?",
  RESTART: "Ricomincia",
  ADD_REMOTE_PROGRAM_TITLE_PARTIAL: "Premi un altro tasto del telecomando per l’apertura pedonale",
  ADD_REMOTE_PROGRAM_DESCRIPTION_PARTIAL:
    "Premi il tasto con cui vuoi aprire completamente il cancello. Deve essere diverso da quello di apertura totale.",
  REMOTE_FULL_OPEN: "Apertura del cancello",
  REMOTE_FULL_OPEN_DESCRIPTION: "Programma un tasto del telecomando per aprire completamente il cancello",
  REMOTE_PARTIAL_OPEN: "Apertura pedonale",
  REMOTE_PARTIAL_OPEN_DESCRIPTION: "Programma un tasto del telecomando per aprire una sola anta del cancello",
  REMOTE_DELETE_HEADER: "Preparazione",
  DELETE: "ELIMINA",
  PREPARE: "Preparazione",
  ADD_REMOTE_PREPARE_HEADER: "Preparazione",
  ADD_REMOTE_PRESS_2_BUTTONS_TITLE: "Premi i 2 tasti del telecomando",
  ADD_REMOTE_PRESS_2_BUTTONS_BODY: "Premi contemporaneamente i tasti in alto a sinistra e in basso a destra.",
  PRESS_REMOTE_BUTTON_TITLE: "Premi il tasto del telecomando",
  PRESS_REMOTE_BUTTON_DESCRIPTION: "Premi il tasto con cui vuoi aprire completamente il cancello.",

  // Bluetooth connection check
  BLE_TESTING_CONNECTION: "Ricerca del cancello sulla rete Bluetooth",
  BLE_TESTING_SEARCH: "Ricerca in corso...",
  BLE_TESTING_FAILED: "La connessione Bluetooth del cancello non è disponibile",
  BLE_TESTING_NOT_CONNECTED_CHECK_ELECTRICITY: "Verifica che il cancello sia collegato alla corrente",
  BLE_ACTIVATE_BLE: "Attiva il Bluetooth con il telecomando",
  BLE_ACCEPT_PAIRING: "Accetta la richiesta di abbinamento Bluetooth",
  BLE_REDO_TEST: "Ricomincia",
  "BLE_TESTING_CONNECTION LOST": "La connessione Bluetooth si è interrotta",

  // Dashboard card
  MOTOR_STATUS_closed: "Cancello chiuso",
  MOTOR_STATUS_closing: "Chiusura in corso",
  MOTOR_STATUS_open: "Cancello aperto",
  MOTOR_STATUS_opening: "Apertura in corso",
  "MOTOR_STATUS_half-open": "Passaggio pedonale aperto",
  MOTOR_STATUS_middle: "Aperto al {{percent}} %",
  MOTOR_STATUS_unknown: "Stato sconosciuto",
  MOTOR_STATUS_undefined: "",
  DISCONNECTED: "Dispositivo disconnesso",
  WIFI_NOT_SET_TITLE: "Il cancello non è connesso al Wi-Fi",
  WIFI_NOT_SET_DESCRIPTION: "Non puoi accedere a tutte le sue funzioni",
  WIFI_NOT_SET_BUTTON: "Connetti al Wi-Fi",
  ERROR_WIDGET_OK_FIXED_BUTTON: "Ok, tutto a posto!",
  ERROR_WIDGET_MORE_INFOS: "Scopri di più",
  ERROR_AUTOLEARN_REQUIRED_TITLE: "È necessario un autoapprendimento",
  ERROR_AUTOLEARN_REQUIRED_BODY:
    "Devi riavviare un autoapprendimento completo per utilizzare la motorizzazione",
  ERROR_AUTOLEARN_REQUIRED_BUTTON: "Avvia l’autoapprendimento",
  ERROR_WIDGET_TITLE: "Tre....",

  // Maintenance card
  MAINTENANCE_WIDGET_TITLE: "Pensaci!",
  MAINTENANCE_WIDGET_BODY: "La manutenzione della motorizzazione ne aumenta la durata.",
  MAINTENANCE_HOW_TO: "Come si fa?",
  MAINTENANCE_HOW_TO_URL: settings.gateMotorPageUrl,
  MAINTENANCE_DONE_BUTTON: "Fatto!",

  // Error screens
  ERROR_DETAILS_HEADER_TITLE: "Errori",
  ERROR_DETAILS_TITLE: "Si è verificato un errore",
  ERROR_CODE_PREFIX: "CODICE ERRORE",
  ERROR_DETAILS_FIXED_BUTTON: "Il problema è risolto",

  // Notifications
  PN_ERROR_OK_BUTTON: "Ok, risolto!",
  PN_ERROR_MORE_BUTTON: "Scopri di più",
  OBJECT_ERROR_ON: "Errore su",
  OBJECT_DELETED_SINCE: "Dispositivo nel frattempo eliminato!",
  OBJECT_DELETED: "Dispositivo eliminato",

  // Command history
  HISTORY_GATE_OPEN: "Il cancello è stato aperto con $t(motor:{{origin}})",
  "HISTORY_GATE_HALF-OPEN": "Il passaggio pedonale è stato aperto con $t(motor:{{origin}})",
  HISTORY_GATE_CLOSE: "Il cancello è stato chiuso con $t(motor:{{origin}})",
  HISTORY_GATE_STOP: "Il cancello è stato fermato con $t(motor:{{origin}})",
  HISTORY_GATE_AUTOLEARN: "Autoapprendimento",
  HISTORY_ORIGIN_REMOTE: "il telecomando",
  HISTORY_ORIGIN_SERVER_MOBILE: "l’app Kyvo",
  HISTORY_EMPTY: "Nessun evento per ora.",
  REMOTE_DELETE_FAILED_BODY:
    "Un telecomando non eliminato apre ancora il cancello. Resta vicino al cancello e riprova.",
  REMOTE_DELETE_FAILED_TITLE: "Non tutti i telecomandi sono stati eliminati",
  SETTING_NOT_TAKEN: "Il cancello ha mantenuto l’impostazione precedente. Resta nelle vicinanze e riprova.",
  SETTING_NOT_READ_BACK:
    "Il cancello non ha potuto confermare l’impostazione. Resta vicino e controlla di nuovo.",
  SETTINGS_NOT_ALL_TAKEN: "Il cancello non ha confermato tutte le impostazioni",
  SETTINGS_TAKEN: "Applicate: {{settings}}.",
  SETTINGS_KEPT: "Invariate: {{settings}}.",
  SETTINGS_NOT_READ_BACK: "Il cancello non ha potuto confermare: {{settings}}.",
  CREATE_FAILED_BODY:
    "Non è stato possibile registrare la motorizzazione. Verifica che il telefono sia connesso a Internet e vicino al cancello, poi riprova.",
  "DEV SKIP AUTOLEARNING": "DEV SALTA AUTOAPPRENDIMENTO",
  ON_Y_VA: "Si parte! L’autoapprendimento sta per iniziare.",
  NOTIFICATION_ACCEPT_BUTTON: "Apri",
  CALL_DECLINE: "Ignora",
};

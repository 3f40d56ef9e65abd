/*
 * Holds the Italian side of the Bluetooth dialogue, from the search through pairing to the
 * messages for a refusal or a phone whose location is off. A title, a body and sometimes a button
 * share a key stem, as LOCATION_OFF_TITLE, LOCATION_OFF_BODY and LOCATION_OFF_BUTTON do, so they
 * should be reworded together. Refused permission and switched-off location are separate cases
 * with separate remedies: the first text points to the app's permission settings, the second to
 * the phone's own location. Nothing here chooses between them; the table maps keys to strings, and
 * the key asked for decides.
 */
import type { Translated } from "../types";
import type { bluetoothTexts_en } from "./en";

/**
 * Each \n is a real line break inside the text. DEVICE_NOT_FOUND_MODAL_DESCRIPTION has two, which
 * gives three lines: check the power, press the two buttons, then look for the blinking light.
 * Their order matters, because the light is described as the result of the button press. The
 * ALREADY_HERE entries differ in number, the first worded for one device and the _plural one for
 * several. Both end in a colon since they introduce the devices concerned, so a rewording should
 * still lead into what follows.
 */
export const bluetoothTexts_it: Translated<typeof bluetoothTexts_en> = {
  SEARCH_A_DEVICE: "Ricerca di un dispositivo...",
  SEARCH_ADVICE: "Il telefono deve essere vicino al dispositivo",
  SCAN_COMPLETE: "Ricerca completata...",
  ADD_PRODUCT: "Aggiungi il dispositivo",
  WAIT_PLEASE: "Attendi qualche secondo",
  DEVICE_NOT_FOUND_TITLE: "Il tuo dispositivo non compare",
  REPEAT_BUTTON: "Ricomincia",
  GUIDE_TITLE: "Aggiungi un dispositivo",
  DEVICE_NOT_FOUND_MODAL_TITLE: "Dispositivo non trovato",
  DEVICE_NOT_FOUND_MODAL_DESCRIPTION:
    "Il tuo dispositivo non è stato rilevato tramite Bluetooth. Assicurati che sia alimentato.\nSe lo è, premi i due pulsanti del telecomando (in alto a sinistra e in basso a destra) per riattivare il suo Bluetooth.\nLa spia deve allora lampeggiare e puoi ricominciare.",
  ACCEPT_PAIRING_TITLE: "Accetta l’associazione, grazie",
  ACCEPT_PAIRING_BODY:
    "L’associazione permette di comunicare con il tuo motore.\nSenza di essa non potrai continuare.",
  PAIRING_FAILED_TITLE: "L’associazione non è riuscita?",
  PAIRING_FAILED_BODY:
    "Invia di nuovo una richiesta di aggiunta. L’installazione non può proseguire finché lo smartphone non è associato al motore.",
  PERMISSION_FINE_LOCATION_TITLE:
    "La localizzazione è necessaria per aggiungere e configurare un prodotto Kyvo",
  PERMISSION_FINE_LOCATION_BODY:
    "Per consentire l’aggiunta di un dispositivo Kyvo, devi autorizzare l’accesso alla posizione",
  PERMISSION_KYVO_TITLE: "Autorizzazioni richieste",
  PERMISSIONS_KYVO_BODY:
    "Kyvo usa la tua posizione e i dispositivi Wi-Fi nelle vicinanze per aggiungere e configurare dispositivi Kyvo.\nI dati sulla posizione non vengono conservati, non sono usati a fini pubblicitari e non sono ceduti a terzi.",
  PERMISSION_NEUTRAL_BUTTON: "Chiedi più tardi",
  PERMISSION_ACCEPT_BUTTON: "Accetto",
  PERMISSION_DENY_BUTTON: "Rifiuto",
  PERMISSIONS_REFUSED_TITLE: "Autorizzazioni necessarie",
  PERMISSIONS_REFUSED_BODY:
    "Le autorizzazioni necessarie (posizione e dispositivi nelle vicinanze) non sono state concesse all’applicazione: per aggiungere o configurare dispositivi Kyvo, consentile nelle impostazioni delle autorizzazioni dell’applicazione sul tuo telefono.",
  PERMISSIONS_REFUSED_OPEN_SETTINGS: "Mostra le autorizzazioni",
  BLUETOOTH_REFUSED_BODY:
    "Non hai consentito a Kyvo di usare il Bluetooth. Per aggiungere o configurare dispositivi Kyvo, consentilo nelle impostazioni dell’app sul tuo iPhone.",
  LOCATION_OFF_TITLE: "Attiva la posizione del tuo telefono",
  LOCATION_OFF_BODY:
    "Il telefono non trova alcun dispositivo tramite Bluetooth finché la sua posizione è disattivata.",
  LOCATION_OFF_BUTTON: "Attiva la posizione",
  ALREADY_HERE_IN_NOT_FOUND: "Ma un dispositivo dello stesso tipo è già associato al tuo account:",
  ALREADY_HERE_IN_NOT_FOUND_plural:
    "Ma questi dispositivi dello stesso tipo sono già associati al tuo account:",
  PLAIN_BLE_TESTING_CONNECTION: "Ricerca del tuo dispositivo sulla rete Bluetooth",
  PLAIN_BLE_TESTING_FAILED: "La connessione Bluetooth del tuo dispositivo non è disponibile",
  PLAIN_BLE_TESTING_NOT_CONNECTED_CHECK_ELECTRICITY: "Verifica che il dispositivo sia alimentato",
  PLAIN_BLE_ACTIVATE_BLE: "Verifica che il Bluetooth del dispositivo sia attivo",
  PLAIN_WIFI_NETWORKS_DISCOVERED: "Di seguito l’elenco delle reti trovate dal tuo dispositivo",
  PLAIN_WIFI_POPUP_BODY: "Collegando il dispositivo al Wi-Fi puoi comandarlo ovunque ti trovi 😉",
  PLAIN_DEVICE_NOT_FOUND_MODAL_DESCRIPTION:
    "Il tuo dispositivo non è stato rilevato tramite Bluetooth. Assicurati che sia alimentato e che il suo Bluetooth sia attivo, poi ricomincia.",
  PLAIN_ACCEPT_PAIRING_BODY:
    "L’associazione permette di comunicare con il tuo dispositivo.\nSenza di essa non potrai continuare.",
  PLAIN_PAIRING_FAILED_BODY:
    "Invia di nuovo una richiesta di aggiunta. L’installazione non può proseguire finché lo smartphone non è associato al dispositivo.",
};

/*
 * Gives the Dutch texts for searching, pairing and permissions around Bluetooth. The module does
 * no work of its own: it exports one table, and its keys carry the meaning that links a Dutch
 * sentence to its counterpart in the other languages. Because the type is derived from the English
 * table, a change to the keys there can surface here as a type error before it shows up on a
 * screen. The wording addresses the user as "je" and writes "bluetooth" and "wifi" in lower case,
 * unlike the French and Italian tables, and new entries should keep to that.
 */
import type { Translated } from "../types";
import type { bluetoothTexts_en } from "./en";

/**
 * PERMISSIONS_KYVO_BODY is more than a label: it promises that location data is not stored, not
 * used for advertising and not passed to third parties. If the handling of that data changes, this
 * sentence has to change with it, in the other languages too. The two refusal bodies are not
 * interchangeable. PERMISSIONS_REFUSED_BODY covers location and nearby devices and speaks of a
 * phone in general, while BLUETOOTH_REFUSED_BODY covers Bluetooth alone and names the iPhone, so
 * it would mislead on another platform.
 */
export const bluetoothTexts_nl: Translated<typeof bluetoothTexts_en> = {
  SEARCH_A_DEVICE: "Bezig met zoeken naar een apparaat...",
  SEARCH_ADVICE: "Je telefoon moet in de buurt van het apparaat zijn",
  SCAN_COMPLETE: "Zoeken voltooid...",
  ADD_PRODUCT: "Apparaat toevoegen",
  WAIT_PLEASE: "Even geduld, dit duurt een paar seconden",
  DEVICE_NOT_FOUND_TITLE: "Je apparaat staat er niet bij",
  REPEAT_BUTTON: "Opnieuw beginnen",
  GUIDE_TITLE: "Een apparaat toevoegen",
  DEVICE_NOT_FOUND_MODAL_TITLE: "Apparaat niet gevonden",
  DEVICE_NOT_FOUND_MODAL_DESCRIPTION:
    "Je apparaat is niet via bluetooth gevonden. Controleer of het stroom heeft.\nIs dat zo, druk dan op de twee knoppen van de afstandsbediening (linksboven en rechtsonder) om bluetooth weer in te schakelen.\nHet lampje moet dan knipperen en je kunt opnieuw beginnen.",
  ACCEPT_PAIRING_TITLE: "Accepteer de koppeling",
  ACCEPT_PAIRING_BODY:
    "Door te koppelen kun je met je motor communiceren.\nZonder koppeling kun je niet verder.",
  PAIRING_FAILED_TITLE: "Is het koppelen niet gelukt?",
  PAIRING_FAILED_BODY:
    "Doe opnieuw een koppelingsverzoek. De installatie kan pas verder wanneer je smartphone met de motor gekoppeld is.",
  PERMISSION_FINE_LOCATION_TITLE: "Je locatie is nodig om een Kyvo-product toe te voegen en in te stellen",
  PERMISSION_FINE_LOCATION_BODY: "Om een Kyvo-apparaat toe te voegen, moet je toegang tot je locatie geven",
  PERMISSION_KYVO_TITLE: "Toestemmingen nodig",
  PERMISSIONS_KYVO_BODY:
    "Kyvo gebruikt je locatie en wifi-apparaten in de buurt om Kyvo-apparaten toe te voegen en in te stellen.\nLocatiegegevens worden niet opgeslagen, niet voor reclame gebruikt en niet aan derden gegeven.",
  PERMISSION_NEUTRAL_BUTTON: "Later vragen",
  PERMISSION_ACCEPT_BUTTON: "Ik ga akkoord",
  PERMISSION_DENY_BUTTON: "Ik weiger",
  PERMISSIONS_REFUSED_TITLE: "Benodigde toestemmingen",
  PERMISSIONS_REFUSED_BODY:
    "De app heeft de benodigde toestemmingen (locatie en apparaten in de buurt) niet gekregen. Geef ze in de app-instellingen van je telefoon om Kyvo-apparaten toe te voegen of in te stellen.",
  PERMISSIONS_REFUSED_OPEN_SETTINGS: "Toestemmingen tonen",
  BLUETOOTH_REFUSED_BODY:
    "Je hebt Kyvo geen toestemming gegeven om bluetooth te gebruiken. Sta dit toe in de app-instellingen van je iPhone om Kyvo-apparaten toe te voegen of in te stellen.",
  LOCATION_OFF_TITLE: "Schakel de locatie van je telefoon in",
  LOCATION_OFF_BODY: "Je telefoon vindt via bluetooth geen apparaat zolang de locatie is uitgeschakeld.",
  LOCATION_OFF_BUTTON: "Locatie inschakelen",
  ALREADY_HERE_IN_NOT_FOUND: "Maar er is al een apparaat van dit type aan je account gekoppeld:",
  ALREADY_HERE_IN_NOT_FOUND_plural: "Maar deze apparaten van dit type zijn al aan je account gekoppeld:",
  PLAIN_BLE_TESTING_CONNECTION: "Bezig met zoeken naar je apparaat via bluetooth",
  PLAIN_BLE_TESTING_FAILED: "De bluetoothverbinding van je apparaat is niet beschikbaar",
  PLAIN_BLE_TESTING_NOT_CONNECTED_CHECK_ELECTRICITY: "Controleer of je apparaat stroom heeft",
  PLAIN_BLE_ACTIVATE_BLE: "Controleer of bluetooth op je apparaat is ingeschakeld",
  PLAIN_WIFI_NETWORKS_DISCOVERED: "Hieronder staan de netwerken die je apparaat heeft gevonden",
  PLAIN_WIFI_POPUP_BODY: "Als je apparaat met wifi is verbonden, kun je het overal vandaan bedienen 😉",
  PLAIN_DEVICE_NOT_FOUND_MODAL_DESCRIPTION:
    "Je apparaat is niet via bluetooth gevonden. Controleer of het stroom heeft en of bluetooth is ingeschakeld, en begin dan opnieuw.",
  PLAIN_ACCEPT_PAIRING_BODY:
    "Door te koppelen kun je met je apparaat communiceren.\nZonder koppeling kun je niet verder.",
  PLAIN_PAIRING_FAILED_BODY:
    "Doe opnieuw een koppelingsverzoek. De installatie kan pas verder wanneer je smartphone met het apparaat gekoppeld is.",
};

/*
 * Provides the Portuguese texts shown while a user looks for a device, pairs it and grants access
 * to location and nearby devices. It is pure data: one constant whose type follows the English
 * table, with nothing computed and no state. The spelling and vocabulary are those of Portugal,
 * for example "detetado", "telecomando" and "telemóvel", so additions in Brazilian usage would
 * stand out. Sentences address the user formally, with "o seu dispositivo" and verb forms such as
 * "Verifique".
 */
import type { Translated } from "../types";
import type { bluetoothTexts_en } from "./en";

/**
 * PERMISSION_KYVO_TITLE and PERMISSIONS_REFUSED_TITLE happen to read the same here, "Permissões
 * necessárias", yet they head different messages: the first goes with the explanation of why
 * access is wanted, the second with the notice that it was not granted. Keep both keys, since
 * other languages word them differently; French has "Autorisations requises" and "Autorisations
 * nécessaires". The emoji in PLAIN_WIFI_POPUP_BODY takes two UTF-16 code units, so code that
 * shortens this text by string length could cut it in half. The file must also stay in an encoding
 * that holds it and the accented letters, such as UTF-8.
 */
export const bluetoothTexts_pt: Translated<typeof bluetoothTexts_en> = {
  SEARCH_A_DEVICE: "A procurar um dispositivo...",
  SEARCH_ADVICE: "O telefone tem de estar perto do dispositivo",
  SCAN_COMPLETE: "Procura concluída...",
  ADD_PRODUCT: "Adicionar o dispositivo",
  WAIT_PLEASE: "Aguarde alguns segundos",
  DEVICE_NOT_FOUND_TITLE: "O seu dispositivo não aparece",
  REPEAT_BUTTON: "Recomeçar",
  GUIDE_TITLE: "Adicionar um dispositivo",
  DEVICE_NOT_FOUND_MODAL_TITLE: "Dispositivo não encontrado",
  DEVICE_NOT_FOUND_MODAL_DESCRIPTION:
    "O seu dispositivo não foi detetado por Bluetooth. Verifique se tem alimentação.\nSe tiver, prima os dois botões do telecomando (superior esquerdo e inferior direito) para voltar a ativar o Bluetooth.\nA luz deve então piscar e pode recomeçar.",
  ACCEPT_PAIRING_TITLE: "Aceite o emparelhamento",
  ACCEPT_PAIRING_BODY: "O emparelhamento permite comunicar com o motor.\nSem ele, não poderá continuar.",
  PAIRING_FAILED_TITLE: "Não conseguiu emparelhar?",
  PAIRING_FAILED_BODY:
    "Faça um novo pedido de adição. A instalação só pode continuar quando o smartphone estiver emparelhado com o motor.",
  PERMISSION_FINE_LOCATION_TITLE: "A localização é necessária para adicionar e configurar um produto Kyvo",
  PERMISSION_FINE_LOCATION_BODY: "Para adicionar um dispositivo Kyvo, tem de permitir o acesso à localização",
  PERMISSION_KYVO_TITLE: "Permissões necessárias",
  PERMISSIONS_KYVO_BODY:
    "O Kyvo usa a sua localização e os dispositivos Wi-Fi próximos para adicionar e configurar dispositivos Kyvo.\nOs dados de localização não são guardados, não são usados para publicidade e não são dados a terceiros.",
  PERMISSION_NEUTRAL_BUTTON: "Perguntar mais tarde",
  PERMISSION_ACCEPT_BUTTON: "Aceito",
  PERMISSION_DENY_BUTTON: "Recuso",
  PERMISSIONS_REFUSED_TITLE: "Permissões necessárias",
  PERMISSIONS_REFUSED_BODY:
    "A aplicação não recebeu as permissões necessárias (localização e dispositivos próximos). Para adicionar ou configurar dispositivos Kyvo, conceda-as nas definições da aplicação no telefone.",
  PERMISSIONS_REFUSED_OPEN_SETTINGS: "Mostrar as permissões",
  BLUETOOTH_REFUSED_BODY:
    "Não permitiu que o Kyvo usasse o Bluetooth. Para adicionar ou configurar dispositivos Kyvo, permita-o nas definições da aplicação no seu iPhone.",
  LOCATION_OFF_TITLE: "Ative a localização do seu telemóvel",
  LOCATION_OFF_BODY:
    "O seu telemóvel não encontra nenhum dispositivo por Bluetooth enquanto a localização estiver desativada.",
  LOCATION_OFF_BUTTON: "Ativar a localização",
  ALREADY_HERE_IN_NOT_FOUND: "Mas já há um dispositivo do mesmo tipo associado à sua conta:",
  ALREADY_HERE_IN_NOT_FOUND_plural: "Mas já há estes dispositivos do mesmo tipo associados à sua conta:",
  PLAIN_BLE_TESTING_CONNECTION: "A procurar o seu dispositivo na rede Bluetooth",
  PLAIN_BLE_TESTING_FAILED: "A ligação Bluetooth do seu dispositivo não está disponível",
  PLAIN_BLE_TESTING_NOT_CONNECTED_CHECK_ELECTRICITY: "Verifique se o dispositivo tem alimentação",
  PLAIN_BLE_ACTIVATE_BLE: "Verifique se o Bluetooth do dispositivo está ativado",
  PLAIN_WIFI_NETWORKS_DISCOVERED: "Abaixo está a lista das redes encontradas pelo seu dispositivo",
  PLAIN_WIFI_POPUP_BODY: "Ao ligar o dispositivo ao Wi-Fi, pode controlá-lo a partir de qualquer lugar 😉",
  PLAIN_DEVICE_NOT_FOUND_MODAL_DESCRIPTION:
    "O seu dispositivo não foi detetado por Bluetooth. Verifique se tem alimentação e se o Bluetooth está ativado, e recomece.",
  PLAIN_ACCEPT_PAIRING_BODY:
    "O emparelhamento permite comunicar com o seu dispositivo.\nSem ele, não poderá continuar.",
  PLAIN_PAIRING_FAILED_BODY:
    "Faça um novo pedido de adição. A instalação só pode continuar quando o smartphone estiver emparelhado com o dispositivo.",
};

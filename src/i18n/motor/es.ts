/*
 * Holds the Spanish wording for a gate motor's installation, settings, remotes and history as one
 * flat table of key to string. It runs no logic of its own: a caller picks a key, and the
 * placeholders in the chosen string are filled in at lookup time. The table's type is derived from
 * the English table, which is imported as a type only, so no English text is loaded from here at
 * run time. The settings import is the one real dependency: the two manual links both read the
 * same settings field once, when the module loads, so a later change to that field does not reach
 * them.
 */
import { settings } from "@/config/settings";
import type { Translated } from "../types";
import type { motorGuideTexts_en } from "./en";

/**
 * Keys and {{...}} names are lookup identifiers, so keep them unchanged when rewording; keys
 * containing hyphens or spaces need their quotes. Strings use i18next syntax: {{value}} is
 * replaced by the caller's value, so SECONDE with value 30 gives "30 segundos".
 * $t(motor:{{origin}}) looks up a second key: with origin HISTORY_ORIGIN_REMOTE, HISTORY_GATE_OPEN
 * reads "El portón se ha abierto con el mando a distancia". Origin texts therefore carry their own
 * article and start in lower case, because they land mid-sentence after "con". Keep <b> tags
 * paired and \n breaks in place, since both are part of the string.
 */
export const motorGuideTexts_es: Translated<typeof motorGuideTexts_en> = {
  // Board search
  BLE_NOT_FOUND_HELP:
    "Pulsa durante <b>8 segundos</b> el botón de la placa electrónica de tu motorización. El LED <b>violeta</b> empieza a parpadear.",
  BLE_NOT_FOUND_HELP_MORE:
    "<b>Atención</b>: el LED no debe estar blanco <b>antes del reinicio</b>. Si lo está, corta la corriente durante 20 segundos.",

  // Start page and guide
  GUIDE_TITLE: "Antes de empezar",
  STEP: "Paso",
  NEXT: "Siguiente",
  BEFORE_PAIRING_TITLE: "Instala la motorización en tu portón",
  ALL_MANUALS_URL: settings.gateMotorPageUrl,
  BEFORE_PAIRING_BODY: "Descarga el manual y sigue atentamente las instrucciones.",
  DOWNLOAD_MANUAL: "Descargar el manual",
  DOWNLOAD_MANUAL_POPUP_TITLE: "Descargar el manual",
  DOWNLOAD_MANUAL_POPUP_DESCRIPTION: "Selecciona abajo tu motorización.",
  TAKE_YOUR_WIFI_PASSWORD_TITLE: "Anota la contraseña de tu wifi",
  TAKE_YOUR_WIFI_PASSWORD_BODY:
    "Al final de la instalación necesitarás la contraseña del wifi para conectar tu motorización.",
  GUIDE_STEP_1_TITLE: "Comprueba el montaje de tu motorización",
  GUIDE_STEP_1_DESCRIPTION:
    "Asegúrate de que la motorización está bien montada en el portón y de que todas las piezas están bien apretadas.",
  GUIDE_STEP_2_TITLE: "Los motores deben estar embragados",
  GUIDE_STEP_2_DESCRIPTION: "Consulta el manual para saber cómo embragar el motor.",
  "GUIDE_STEP_2_QVN-438101_TITLE": "Los motores deben estar embragados",
  "GUIDE_STEP_2_QVN-438101_DESCRIPTION":
    "Desliza la lengüeta Marix hacia un lado e introduce la llave de desembrague. Gírala hacia la izquierda para embragar el motor.",
  "GUIDE_STEP_2_QVN-438102_TITLE": "El motor debe estar embragado",
  "GUIDE_STEP_2_QVN-438102_DESCRIPTION":
    "Empuja la palanca hasta el fondo para embragar el motor y gira la llave hacia la izquierda para bloquearla.",
  "GUIDE_STEP_2_QVN-438103_TITLE": "Los motores deben estar embragados",
  "GUIDE_STEP_2_QVN-438103_DESCRIPTION":
    "Desliza la lengüeta Marix hacia un lado e introduce la llave de desembrague. Gírala hacia la izquierda para embragar el motor.",
  GUIDE_STEP_3_TITLE: "Nada debe obstaculizar el movimiento del portón",
  GUIDE_STEP_3_DESCRIPTION:
    "Mientras duren los ajustes, no debe haber ninguna persona ni ningún objeto en la zona de movimiento del portón.",

  // Motor test
  TEST_HEADER_TITLE: "Prueba de la instalación",
  TEST_TITLE: "Prueba tu instalación",
  TEST_DESCRIPTION:
    "Antes de continuar, vamos a comprobar juntos las conexiones eléctricas abriendo el portón.",
  TEST_BUTTON_TEST: "Probar",
  TEST_BUTTON_IGNORE: "Omitir",
  TEST_CLOSING_TITLE: "Primero se cierra el portón",
  TEST_CLOSING_DESCRIPTION:
    "Tiene que estar cerrado para mostrar que se abre. Mantente alejado: ahora se cierra y luego se abre.",
  TEST_M1_TITLE: "¿Se abre la primera hoja del portón?",
  "TEST_M1_QVN-438102_TITLE": "¿Se abre el portón?",
  TEST_M1_DESCRIPTION:
    "Si el cableado es correcto, el portón se abre con normalidad. Si no, oirás girar el motor, pero el portón no se moverá.",
  "TEST_M1_QVN-438102_DESCRIPTION":
    "Si el cableado es correcto, el portón se abre con normalidad. Si no, oirás girar el motor, pero el portón no se moverá.",
  TEST_M1_AGAIN_TITLE: "Comprobémoslo: ¿se abre ahora la primera hoja del portón?",
  "TEST_M1_QVN-438102_AGAIN_TITLE": "Comprobémoslo: ¿se abre ahora el portón?",
  TEST_M1_AGAIN_DESCRIPTION:
    "Tras los cambios realizados, la hoja de tu portón debería abrirse correctamente.",
  "TEST_M1_QVN-438102_AGAIN_DESCRIPTION":
    "Tras los cambios realizados, tu portón debería abrirse correctamente.",
  TEST_AUTO_FIX_TITLE: "Corrección automática del problema",
  TEST_AUTO_FIX_DESCRIPTION: "Se están cambiando los ajustes. Se invertirá la polaridad.",
  TEST_M2_TITLE: "Vamos con la segunda hoja: ¿se abre?",
  TEST_M2_DESCRIPTION:
    "Si el cableado es correcto, el portón se abre con normalidad. Si no, oirás girar el motor, pero el portón no se moverá.",
  TEST_M2_AGAIN_TITLE: "Comprobémoslo: ¿se abre ahora la segunda hoja del portón?",
  TEST_M2_AGAIN_DESCRIPTION:
    "Tras los cambios realizados, la hoja de tu portón debería abrirse correctamente.",
  TEST_MOTOR_SUCCESS_TITLE: "¡Tu instalación eléctrica es correcta!",
  TEST_MOTOR_SUCCESS_DESCRIPTION:
    "Tu portón se abre correctamente. La instalación continúa con el autoaprendizaje.",
  TEST_MOTOR_SUCCESS_BUTTON: "Continuar",
  CONTINUE: "Continuar",
  TEST_ERROR_TITLE: "El portón sigue sin abrirse, revisa la instalación",
  TEST_ERROR_DESCRIPTION:
    "Hay varias formas de resolver el problema.\n• Soluciones: revisa el cableado y asegúrate de que los motores están embragados y de que nada bloquea el portón.",
  TEST_TRY_AGAIN: "Reintentar",
  GATE_DID_OPEN_QUESTION: "¿Se abre tu portón?",
  GATE_DID_OPEN_DESCRIPTION:
    "Si el cableado es correcto, el portón se abre con normalidad. Si no, oirás girar el motor, pero el portón no se moverá.",
  GATE_DID_OPEN_OK_BUTTON: "Sí, se abre",
  GATE_DID_OPEN_ERROR_BUTTON: "El portón no se abre",
  GATE_HAS_ONE_MOTOR: "El portón no tiene segunda hoja",
  GATE_HAS_ONE_MOTOR_POPUP_TITLE: "¿Tu portón tiene una sola hoja?",
  GATE_HAS_ONE_MOTOR_POPUP_BODY:
    "Con una sola hoja solo se puede instalar un motor. El resto de la instalación se adaptará a ello.\nPodrás cambiar esta opción en los ajustes del motor cuando termine la instalación.",
  GATE_HAS_ONE_MOTOR_POPUP_BUTTON: "Mi portón tiene una sola hoja",
  IGNORE_BUTTON: "Omitir",

  // Auto-learn
  AUTOLEARN_WARNING_HEARDER: "Atención",
  AUTOLEARN_WARNING_TITLE: "Antes de empezar",
  AUTOLEARN_WARNING_DESCRIPTION:
    "- Colócate cerca de tu portón\n- Comprueba que los topes central y laterales están bien fijados al suelo\n- Asegúrate de que nada obstaculizará los movimientos del portón durante todo el autoaprendizaje",
  AUTOLEARN_WARNING_START_BUTTON: "Empezar",
  AUTOLEARN_MAIN_HEARDER: "Autoaprendizaje",
  AUTOLEARN_MAIN_TITLE: "Autoaprendizaje en curso",
  AUTOLEARN_MAIN_DESCRIPTION: "Ten paciencia y no toques nada durante el proceso.",
  AUTOLEARN_STEP_0: "Inicialización",
  AUTOLEARN_STEP_1: "1/3 Detección del tope lateral",
  AUTOLEARN_STEP_1_plural: "1/3 Detección de los topes laterales",
  "AUTOLEARN_QVN-438102_STEP_1": "1/2 Medición del recorrido de apertura",
  AUTOLEARN_STEP_2: "2/3 Detección del recorrido",
  "AUTOLEARN_QVN-438102_STEP_2": "2/2 Medición del recorrido de cierre",
  AUTOLEARN_STEP_3: "3/3 Aprendizaje de la apertura y el cierre",
  AUTOLEARN_COMPLETE: "¡Autoaprendizaje terminado!",
  AUTOLEARN_ERROR: "Se ha producido un error",
  AUTOLEARN_ACTION_NEEDED_DONE:
    "Cuando hayas resuelto el problema, inicia un nuevo autoaprendizaje. Si el error continúa, ponte en contacto con el servicio de atención al cliente.",
  AUTOLEARN_ERROR_TYPE_1:
    "Durante la fase de inicialización, la hoja M1 no ha encontrado ningún tope tras 60 segundos de cierre.",
  AUTOLEARN_ERROR_TYPE_1_ACTION_NEEDED:
    "Comprueba el embrague y que la sección del cable no sea demasiado pequeña",
  AUTOLEARN_REDO_BUTTON: "Repetir el autoaprendizaje",
  AUTOLEARN_STOP_BUTTON: "Detener el autoaprendizaje",
  GATE_MAY_MOVE_TITLE: "Puede que tu portón siga en movimiento",
  GATE_MAY_MOVE_BODY:
    "Aléjate de él, pero quédate al alcance del Bluetooth: la app sigue intentando detenerlo. Si no se detiene, corta la corriente. Sin corriente, no se mueve.",
  GATE_MAY_MOVE_WITHOUT_BLUETOOTH:
    "Aléjate de él. La app no puede detenerlo porque no puede usar el Bluetooth de tu teléfono. Si no se detiene, corta la corriente.",
  LEARNING_STOPPED_NOTICE:
    "El autoaprendizaje de tu portón se detuvo porque la app se había cerrado. Tu portón aún tiene que aprender su recorrido: inícialo de nuevo.",
  GATE_IS_LEARNING_TITLE: "Tu portón está aprendiendo su recorrido",
  GATE_IS_LEARNING_BODY: "Se mueve solo hasta que termina. Mientras tanto, nada más puede moverlo.",

  // Automatic closing
  AUTOCLOSE_TITLE: "¿Quieres que tu portón se cierre automáticamente?",
  AUTOCLOSE_QUESTION_1: "Sí, mi portón se cerrará automáticamente a los 30 segundos",
  AUTOCLOSE_QUESTION_2: "No, prefiero volver a pulsar para cerrarlo",
  AUTOCLOSE_TIP: "Puedes cambiar esta opción cuando quieras en tu espacio personal",
  AUTOCLOSE_SORRY_TITLE: "Lo sentimos, no es posible 😢",
  AUTOCLOSE_SORRY_DESCRIPTION:
    "Has pedido el cierre automático de tu portón.\nPor motivos de seguridad, el cierre automático no está permitido sin fotocélulas correctamente instaladas.",
  AUTOCLOSE_SORRY_DESCRIPTION_DEV: "[DEV] por ahora no hay ninguna comprobación, el valor se tiene en cuenta",

  // Bluetooth activation
  ACTIVATE_BLUETOOTH_TITLE: "Activación del Bluetooth",
  ACTIVATE_BLUETOOTH_DESCRIPTION: "El Bluetooth es necesario para configurar fácilmente tu dispositivo.",
  ACTIVATE_BLUETOOTH_BUTTON: "Activar el Bluetooth",

  // Naming
  GIVE_NAME_HEADER: "Nombre del dispositivo",
  GIVE_NAME_QUESTION: "¿Qué nombre quieres ponerle a la motorización de tu portón?",
  GIVE_NAME_OPTION_1_LABEL: "Mi portón",
  GIVE_NAME_OPTION_2_LABEL: "Acceso a la propiedad",
  GIVE_NAME_CUSTOM: "Personalizar...",

  // Wi-Fi set-up
  WIFI_HEADER_TITLE: "Conexión al wifi",
  WIFI_CHOOSE_NETWORK_TITLE: "Elige la red a la que quieres conectar tu dispositivo",
  WIFI_CHOOSE_NETWORK: "Elige tu red",
  WIFI_BUTTON_OK: "Sí, continuar",
  WIFI_BUTTON_CHANGE_NETWORK: "Cambiar de red wifi",
  WIFI_YOUR_NETWORK: "Tu red",
  WIFI_CHOOSE_NETWORK_POPUP_TITLE: "Selecciona una red wifi",
  WIFI_NETWORKS_DISCOVERED: "Abajo tienes la lista de las redes que ha encontrado tu motorización",
  WIFI_WAITING_SCAN_RESPONSE: "Buscando redes wifi...",
  WIFI_NO_NETWORKS_RETRY_TITLE: "No se ha encontrado ninguna red wifi.",
  WIFI_NO_NETWORK_FOUND:
    "No se ha encontrado ninguna red.\nLa señal wifi es demasiado débil para detectar una red.",
  WIFI_PASSWORD_TITLE: "Introduce la contraseña de la red {{networkName}}",
  WIFI_CONNECT_BUTTON: "Conectar",
  WIFI_CONNECTING: "Conectando...",
  WIFI_CONNECTING_MESSAGE: "Espera",
  WIFI_CONNECTION_SUCCESS: "Conexión establecida",
  WIFI_AUTH_FAILED: "Error de autenticación",
  WIFI_AUTH_FAILED_MESSAGE: "Inténtalo de nuevo",
  OBJECT_EXISTS_ERROR_TITLE: "Error de creación",
  OBJECT_EXISTS_ERROR: "Ya hay un dispositivo con el mismo identificador en el servidor.",
  WIFI_POPUP_TITLE: "¡Te vas a perder lo más importante!",
  WIFI_POPUP_BODY:
    "Si conectas tu motorización al wifi, puedes abrir tu portón desde cualquier lugar: la oficina, las vacaciones, etc. No vuelvas a perderte un paquete 😉",
  WIFI_POPUP_BUTTON_OK: "Conectar al wifi",
  PAIRING_COMPLETE: "¡La instalación ha terminado!",
  WIFI_TITLE: "¿Es esta la red a la que quieres conectar tu dispositivo?",
  WIFI_DESCRIPTION: "Por definir",
  WIFI_SCANNING: "Buscando...",
  WIFI_NETWORKS_DISCOVERED_PREVIOUS: "Elige abajo una de las redes wifi que ha detectado la motorización",
  WIFI_NO_NETWORKS_RETRY_BODY: "\n\nInténtalo de nuevo en unos segundos.",
  WIFI_NO_PASSWORD: "Mi red no tiene contraseña",

  // Creation in the cloud
  CREATE_ON_SERVER_FIRST_HEADER: "Registro",
  CREATE_ON_SERVER_FIRST_TITLE: "Identificación de tu motorización",
  CREATE_ON_SERVER_FIRST_BODY: "Pulsa abajo el botón Identificar",
  CREATE_ON_SERVER_FIRST_BUTTON: "Identificar",
  CREATE_ON_SERVER_FIRST_PROGRESS: "En curso...",
  CREATE_ON_SERVER_FIRST_FAIL_EXISTS: "Error: tu motorización ya está vinculada a tu cuenta",
  CREATE_ON_SERVER_FIRST_FAIL_EXISTS_ELSEWHERE:
    "Error: tu motorización ya está vinculada a otro usuario.\nPonte en contacto con el servicio de atención al cliente.\nSe generará un correo con la información que nuestro servicio posventa necesita para ayudarte: envíalo, por favor.",
  REQUESTING_TITLE: "Espera unos instantes",
  REQUESTING_BODY: "Se está identificando tu motorización. Puede tardar hasta un minuto.",
  CYLINDER_AUTOCREATED_OK: "Dispositivo creado",
  CYLINDER_AUTOCREATED_OBJECT_EXISTS_TITLE: "El dispositivo ya existe",
  CYLINDER_AUTOCREATED_OBJECT_EXISTS_BODY:
    "Tu motorización ya está registrada.\nElimina el dispositivo para continuar.",
  CREATE_ABORT_BUTTON: "Terminar",
  CYLINDER_AUTOCREATED_OBJECT_EXISTS_ELSEWHERE: "Error: el dispositivo ya está en otra cuenta",
  CLIENT_SERVICE_MAIL_SUBJECT: "Kyvo - Motorización - dispositivo presente en el servidor - {{userId}}",
  CLIENT_SERVICE_MAIL_BODY:
    "el motor\n'{{motorId}}'\nya está en una cuenta, mientras el usuario '{{userId}}' lo está añadiendo\n\nError notificado el {{date}}",
  CREATE_PROGRESS_SENDING: "...",
  CREATE_PROGRESS_OBJECT_EXISTS_ELSEWHERE: "Esta motorización ya está vinculada a otra cuenta",
  REQUESTING: "Enviando datos",
  CREATE_DELETE_EXISTING: "Eliminar el dispositivo",

  // Assisted installation of jack motors
  CYLINDERS_PROBLEM_TITLE: "¿Tienes un problema con tu motorización de cilindros?",
  CYLINDERS_PROBLEM_BODY: "",
  CYLINDER_PROBLEM_CREATE_OBJECT_TITLE: "Añadir el dispositivo",
  CYLINDER_PROBLEM_CREATE_OBJECT_BODY: "En curso ...",
  CYLINDERS_GIVE_ID_HEADER: "Identificador del motor",
  CYLINDERS_GIVE_ID_TITLE: "Indica este número de identificación a nuestro servicio de atención al cliente.",
  CYLINDERS_GIVE_ID_BUTTON: "Ya he dado el identificador",
  CYLINDER_WIZARD_RESUME_HEADER: "Motorización de cilindros",
  CYLINDER_WIZARD_WAIT_FIRMWARE_UPDATE: "Solicitud de actualización",
  CYLINDER_WIZARD_WAIT_FIRMWARE_UPDATE_BODY:
    "El servicio de atención al cliente está tramitando tu solicitud y realizando varias operaciones.\nEspera su confirmación antes de pulsar el botón Siguiente.",
  CYLINDER_WIZARD_WAIT_FIRMWARE_UPDATE_READING: "N.º DE FIRMWARE",
  CYLINDERS_GENERIC_HEADER: "Motorización de cilindros",
  CYLINDER_WIZARD_RESUME_TITLE: "Actualización terminada",
  CYLINDER_WIZARD_RESUME_BODY:
    "El servicio de atención al cliente ha terminado las operaciones. Puedes reanudar la instalación de tu motorización.",
  CYLINDER_WIZARD_RESUME_BUTTON: "Reanudar la instalación",
  CYLINDER_PHYSICAL_STOPS_HEADER: "Determinar los topes",
  CYLINDER_PHYSICAL_STOPS_SINGLE_HEADER: "Determinar el tope",
  CYLINDER_PHYSICAL_STOPS_TITLE_1: "Determina la posición de apertura máxima de la primera hoja.",
  CYLINDER_PHYSICAL_STOPS_BODY: "Esta posición de la hoja permite saber dónde va el tope.",
  CLOSE: "Cerrar",
  STOP: "Detener",
  OPEN: "Abrir",
  CYLINDER_PHYSICAL_STOPS_BUTTON: "Validar la posición",
  CYLINDER_PHYSICAL_STOPS_TITLE_2: "Vamos con la segunda hoja: determina su posición de apertura máxima.",
  CYLINDER_PHYSICAL_STOPS_END_TITLE: "Bloquea los topes.",
  CYLINDER_PHYSICAL_STOPS_SINGLE_END_TITLE: "Bloquea el tope.",
  CYLINDER_PHYSICAL_STOPS_END_BODY:
    "Bloquea bien el tope con una llave del 13 en el punto donde se ha detenido. El tope ya está fijado. Haz lo mismo en el otro motor.",
  CANCEL_INSTALLATION_TITLE: "¿Seguro que quieres detener ahora la instalación?",
  CANCEL_INSTALLATION_BODY: "Tu motorización no quedará bien instalada.",
  CANCEL_CONFIRM_BUTTON: "Detener la instalación",
  CANCEL: "Cancelar",
  CYLINDER_STAY_CONNECTED_OR_NOT_TITLE: "¿Quieres mantener conectada tu motorización?",
  CYLINDER_STAY_CONNECTED_OR_NOT_BODY:
    "Si mantienes la conexión a internet de tu motorización, disfrutarás de....",
  CYLINDER_STAY_CONNECTED_OR_NOT_HEADER: "Motorización conectada",

  // Settings home
  SETTINGS_PARAMETERS_HEADER: "Ajustes de la motorización",
  SETTINGS_REMOTE_CONTROLLER_MENU: "Mandos a distancia",
  SETTINGS_ADVANCED_PARAMETERS: "Ajustes avanzados",
  WIFI_PARAMETER_SIGNAL: "Señal wifi",
  FIRMWARE_VERSION: "Versión del firmware",
  BOARD_MODEL: "Modelo",
  PARAMETERS: "Ajustes",
  SETTINGS_SHARE_OPEN_HEADER: "Compartir la apertura",

  // Bluetooth needed for the advanced settings
  BLE_MANDATORY_TITLE: "¿Estás cerca de tu portón?",
  BLE_MANDATORY_DESCRIPTION:
    "Por motivos de seguridad, los ajustes avanzados se cambian junto al portón y por Bluetooth.",
  BLE_NOT_ENABLED_ON_DEVICE: "¡El Bluetooth no está activado en tu teléfono!",
  BLE_ACTIVATE_PLEASE: "Activa el Bluetooth en tu teléfono",
  BLE_NEAR_BUTTON_LABEL: "Sí, estoy cerca",
  BLE_ACTIVATE_LABEL: "Activar el Bluetooth",

  // Advanced settings
  ADVANCED_PARAMETERS_HEADER: "Ajustes avanzados",
  ADVANCED_PARAMETERS_DESCRIPTION:
    "Para estos ajustes, el Bluetooth debe estar activado en tu teléfono y en la motorización",
  ADVANCED_PARAMETERS_AUTO_LEARN_BUTTON: "Iniciar el autoaprendizaje",
  SETTINGS_SELF_CLOSING_MENU: "Cierre automático",
  SETTINGS_SELF_CLOSING_MENU_DESCRIPTION: "Cierra automáticamente tu portón tras un tiempo definido",
  SETTINGS_SELF_CLOSING_MENU_DELAY: "Tiempo hasta el cierre",
  MOTOR_SETTINGS: "Ajustes del motor",
  ADVANCED_PARAMETERS_PHOTOELECTRIC_SENSOR: "Fotocélulas",
  ADVANCED_PARAMETERS_PHOTOELECTRIC_DESCRIPTION: "Activa las fotocélulas al abrir el portón",
  ADVANCED_PARAMETERS_CLOSE_LAG: "Desfase de cierre",
  ADVANCED_PARAMETERS_CLOSE_LAG_DESCRIPTION:
    "Cámbialo si las hojas del portón no se cierran correctamente una tras otra",
  ADVANCED_PARAMETERS_FLASH_DELAY: "Tiempo de preaviso luminoso",
  ADVANCED_PARAMETERS_FLASH_DELAY_DESCRIPTION:
    "Aumenta a 3 segundos el tiempo entre la orden de apertura y el movimiento del portón",
  WIFI_PARAMETERS_MENU: "Ajustes de wifi",
  HISTORY_MENU_TITLE: "Historial de eventos",
  BATTERY_LEVEL: "Nivel de la batería",
  DISCONNECT_FROM_INTERNET: "Eliminar el modo conectado",
  MOTOR_SETTINGS_HEADER: "Ajustes del motor",
  ADVANCED_PARAMETERS_MOTOR_DESCRIPTION:
    "Cambia estos ajustes solo en caso de problemas o para un uso particular. Cualquier cambio inicia un autoaprendizaje.",
  ADVANCED_PARAMETERS_SINGLE_WING: "Una sola hoja",
  ADVANCED_PARAMETERS_SINGLE_WING_SUBTITLE: "Solo hay un motor instalado",
  ADVANCED_PARAMETERS_STRENGTH: "Fuerza",
  ADVANCED_PARAMETERS_STRENGTH_DESCRIPTION:
    "Aumenta el valor si tu portón se detiene sin motivo o si hay viento fuerte",
  ADVANCED_PARAMETERS_SPEED: "Velocidad",
  ADVANCED_PARAMETERS_SPEED_DESCRIPTION:
    "Atención: al aumentar la velocidad, aumentan los riesgos en caso de choque.",
  ADVANCED_PARAMETERS_ACCELERATION: "Aceleración",
  ADVANCED_PARAMETERS_ACCELERATION_DESCRIPTION:
    "Atención: al aumentar la aceleración, aumentan los riesgos en caso de obstáculo.",
  ADVANCED_PARAMETERS_DECELERATION: "Marcha lenta",
  ADVANCED_PARAMETERS_DECELERATION_DESCRIPTION: "Reduce el valor si tu portón llega al tope demasiado rápido",
  ADVANCED_PARAMETERS_STOP_TOLERANCE: "Tolerancia del tope",
  ADVANCED_PARAMETERS_STOP_TOLERANCE_DESCRIPTION:
    "Aumenta el valor si recibes un error de obstáculo cuando no hay ninguno y el portón está cerca del tope",
  ADVANCED_PARAMETERS_CONFIRM_CHANGE_TITLE: "¿Seguro que quieres cambiar este valor?",
  ADVANCED_PARAMETERS_CONFIRM_CHANGE_DESCRIPTION:
    "Este cambio modifica el comportamiento de los motores de tu portón. Para que tenga efecto, debes iniciar un autoaprendizaje.",
  MOTOR_SETTINGS_WARNING: "Cambiar estos ajustes conlleva un autoaprendizaje.",

  // Closing delay
  DELAY_QUESTION: "¿Cuánto tiempo quieres que tu portón permanezca totalmente abierto?",
  SECONDE: "{{value}} segundos",
  MINUTE: "{{value}} minutos",

  // Sharing the opening
  SHARE_HEADER: "Compartir",
  SHARE_WITH_CODE: "Con un código de un solo uso",
  SHARE_WITH_CODE_DESCRIPTION: "Da este código a tu invitado. Podrá abrir tu portón escaneando tu código QR.",
  SETTINGS_SHARE_ANSWER_QUESTION: "¿Durante cuánto tiempo quieres que se pueda usar este código?",
  SETTINGS_SHARE_ANSWER_1: "24 h",
  SETTINGS_SHARE_ANSWER_2: "1 semana",
  SETTINGS_SHARE_ANSWER_3: "Siempre",
  SETTINGS_SHARE_ANSWER_4: "Personalizado",
  GENERATE_CODE: "Generar el código",
  GENERATE_CODE_POPUP_TITLE: "Código de apertura",
  GENERATE_CODE_POPUP_DESCRIPTION: "Envía este código a la persona.",
  GENERATE_CODE_POPUP_BUTTON_COPY: "Copiar el código",
  GENERATE_CODE_POPUP_BUTTON_SHARE: "Compartir",
  GENERATE_CODE_POPUP_INPUT_LABEL: "Código",

  // Remote controls
  REMOTE_CONTROLLER_HEADER: "Mando a distancia",
  REMOTE_NEW: "Nuevo mando",
  REMOTE_DELETE_ALL: "Borrar todos los mandos",
  REMOTE_DELETE_TITLE: "Colócate cerca de tu portón",
  REMOTE_DELETE_DESCRIPTION:
    "Para realizar esta operación, debes estar como máximo a 10 metros de la motorización de tu portón.",
  REMOTE_DELETE_BUTTON: "Borrar todos",
  REMOTE_DELETE_POPUP_TITLE: "¿Seguro que quieres borrar todos tus mandos?",
  REMOTE_DELETE_POPUP_PROCESS_TITLE: "Borrando...",
  REMOTE_DELETE_POPUP_PROCESS_COMPLETE: "¡Borrado terminado!",
  ADD_REMOTE_PROGRAM_HEADER: "Programación",
  BEFORE_STARTING: "Antes de empezar",
  ADD_REMOTE_PREPARE_DESCRIPTION:
    "Colócate cerca de la motorización de tu portón, con el mando que quieres programar en la mano.",
  START_BUTTON: "Empezar",
  ADD_REMOTE_PROGRAM_TITLE_FULL: "Pulsa el botón del mando para la apertura total",
  ADD_REMOTE_PROGRAM_DESCRIPTION_FULL: "Pulsa el botón con el que quieres abrir tu portón por completo.",
  ADD_REMOTE_EXAMPLE: "Ejemplo",
  ADD_REMOTE_TOTAL_OPEN: "Apertura total",
  ADD_REMOTE_HALF_OPEN: "Apertura peatonal",
  ADD_REMOTE_COMPLETE_TITLE:
    "El botón de apertura total se ha aceptado 👍\nEl botón siguiente es el de apertura peatonal",
  ADD_REMOTE_COMPLETE_BODY:
    "El botón de apertura peatonal se asigna automáticamente: es el que sigue al de apertura total.",
  ADD_REMOTE_ERROR_BODY: "El mando no se ha programado. ¿Quieres volver a empezar?",
  RESTART: "Volver a empezar",
  ADD_REMOTE_PROGRAM_TITLE_PARTIAL: "Pulsa otro botón del mando para la apertura peatonal",
  ADD_REMOTE_PROGRAM_DESCRIPTION_PARTIAL:
    "Pulsa el botón con el que quieres abrir el paso peatonal. Debe ser distinto del de apertura total.",
  REMOTE_FULL_OPEN: "Apertura del portón",
  REMOTE_FULL_OPEN_DESCRIPTION: "Programa un botón del mando para abrir el portón por completo",
  REMOTE_PARTIAL_OPEN: "Apertura peatonal",
  REMOTE_PARTIAL_OPEN_DESCRIPTION: "Programa un botón del mando para abrir una sola hoja del portón",
  REMOTE_DELETE_HEADER: "Preparación",
  DELETE: "ELIMINAR",
  PREPARE: "Preparación",
  ADD_REMOTE_PREPARE_HEADER: "Preparación",
  ADD_REMOTE_PRESS_2_BUTTONS_TITLE: "Pulsa los 2 botones del mando",
  ADD_REMOTE_PRESS_2_BUTTONS_BODY:
    "Pulsa a la vez los botones de arriba a la izquierda y de abajo a la derecha.",
  PRESS_REMOTE_BUTTON_TITLE: "Pulsa el botón del mando",
  PRESS_REMOTE_BUTTON_DESCRIPTION: "Pulsa el botón con el que quieres abrir tu portón por completo.",

  // Bluetooth connection check
  BLE_TESTING_CONNECTION: "Buscando tu portón en la red Bluetooth",
  BLE_TESTING_SEARCH: "Búsqueda en curso...",
  BLE_TESTING_FAILED: "La conexión Bluetooth de tu portón no está disponible",
  BLE_TESTING_NOT_CONNECTED_CHECK_ELECTRICITY: "Comprueba que tu portón esté conectado a la corriente",
  BLE_ACTIVATE_BLE: "Activa el Bluetooth con el mando a distancia",
  BLE_ACCEPT_PAIRING: "Acepta la solicitud de emparejamiento Bluetooth",
  BLE_REDO_TEST: "Volver a empezar",
  "BLE_TESTING_CONNECTION LOST": "Se ha perdido la conexión Bluetooth",

  // Dashboard card
  MOTOR_STATUS_closed: "Portón cerrado",
  MOTOR_STATUS_closing: "Cierre en curso",
  MOTOR_STATUS_open: "Portón abierto",
  MOTOR_STATUS_opening: "Apertura en curso",
  "MOTOR_STATUS_half-open": "Paso peatonal abierto",
  MOTOR_STATUS_middle: "Abierto al {{percent}} %",
  MOTOR_STATUS_unknown: "Estado desconocido",
  MOTOR_STATUS_undefined: "",
  DISCONNECTED: "Dispositivo desconectado",
  WIFI_NOT_SET_TITLE: "Tu portón no está conectado al wifi",
  WIFI_NOT_SET_DESCRIPTION: "No puedes acceder a todas sus funciones",
  WIFI_NOT_SET_BUTTON: "Conectar al wifi",
  ERROR_WIDGET_OK_FIXED_BUTTON: "¡Listo, ya está!",
  ERROR_WIDGET_MORE_INFOS: "Más información",
  ERROR_AUTOLEARN_REQUIRED_TITLE: "Se necesita un autoaprendizaje",
  ERROR_AUTOLEARN_REQUIRED_BODY: "Debes repetir el autoaprendizaje completo para poder usar tu motorización",
  ERROR_AUTOLEARN_REQUIRED_BUTTON: "Iniciar el autoaprendizaje",
  ERROR_WIDGET_TITLE: "Tres....",

  // Maintenance card
  MAINTENANCE_WIDGET_TITLE: "¡No lo olvides!",
  MAINTENANCE_WIDGET_BODY: "El mantenimiento de tu motorización alarga su vida útil.",
  MAINTENANCE_HOW_TO: "¿Cómo se hace?",
  MAINTENANCE_HOW_TO_URL: settings.gateMotorPageUrl,
  MAINTENANCE_DONE_BUTTON: "¡Hecho!",

  // Error screens
  ERROR_DETAILS_HEADER_TITLE: "Errores",
  ERROR_DETAILS_TITLE: "Se ha producido un error",
  ERROR_CODE_PREFIX: "CÓDIGO DE ERROR",
  ERROR_DETAILS_FIXED_BUTTON: "El problema está resuelto",

  // Notifications
  PN_ERROR_OK_BUTTON: "¡Listo, resuelto!",
  PN_ERROR_MORE_BUTTON: "Más información",
  OBJECT_ERROR_ON: "Error en",
  OBJECT_DELETED_SINCE: "¡Dispositivo eliminado entretanto!",
  OBJECT_DELETED: "Dispositivo eliminado",

  // Command history
  HISTORY_GATE_OPEN: "El portón se ha abierto con $t(motor:{{origin}})",
  "HISTORY_GATE_HALF-OPEN": "El paso peatonal se ha abierto con $t(motor:{{origin}})",
  HISTORY_GATE_CLOSE: "El portón se ha cerrado con $t(motor:{{origin}})",
  HISTORY_GATE_STOP: "El portón se ha detenido con $t(motor:{{origin}})",
  HISTORY_GATE_AUTOLEARN: "Autoaprendizaje",
  HISTORY_ORIGIN_REMOTE: "el mando a distancia",
  HISTORY_ORIGIN_SERVER_MOBILE: "la app Kyvo",
  HISTORY_EMPTY: "Todavía no hay eventos.",
  REMOTE_DELETE_FAILED_BODY:
    "Un mando que no se ha borrado sigue abriendo tu portón. Quédate cerca del portón e inténtalo de nuevo.",
  REMOTE_DELETE_FAILED_TITLE: "No se han borrado todos los mandos",
  SETTING_NOT_TAKEN: "Tu portón ha conservado el ajuste anterior. Quédate cerca e inténtalo de nuevo.",
  SETTING_NOT_READ_BACK: "El portón no ha podido confirmar el ajuste. Quédate cerca y vuelve a comprobarlo.",
  SETTINGS_NOT_ALL_TAKEN: "Tu portón no ha confirmado todos los ajustes",
  SETTINGS_TAKEN: "Aplicados: {{settings}}.",
  SETTINGS_KEPT: "Sin cambios: {{settings}}.",
  SETTINGS_NOT_READ_BACK: "El portón no ha podido confirmar: {{settings}}.",
  CREATE_FAILED_BODY:
    "No se ha podido registrar la motorización. Comprueba que el teléfono tenga conexión y esté cerca del portón, y vuelve a intentarlo.",
  "DEV SKIP AUTOLEARNING": "DEV SALTAR AUTOAPRENDIZAJE",
  ON_Y_VA: "¡Vamos! El autoaprendizaje está a punto de empezar.",
  NOTIFICATION_ACCEPT_BUTTON: "Abrir",
  CALL_DECLINE: "Ignorar",
};

/*
 * Supplies Portuguese interface texts as one constant table, grouped by namespace and then by text
 * key. Nothing is computed here: a reader picks a group, then a key, and fills in the slots. The
 * gateway labels, the empty-list texts and the failed motor registration message also appear,
 * identically, in the Portuguese parts of the per-namespace tables. Reword both copies together so
 * that users do not meet two versions of one message.
 */
import type { Completions } from "../types";

/**
 * GROUP_WITHOUT_MEMBERS and CREATE_GROUP_ERROR report different outcomes: in the first the group
 * exists but its products were not added, in the second there is no group. Showing the second for
 * the first would invite the user to create a duplicate. NAME is the family name ("Apelido") and
 * FIRSTNAME the given name. Leave slot names such as `max` untranslated, since values are matched
 * to them by name: 20 gives "Este campo não pode ter mais de 20 caracteres".
 */
export const completions_pt: Completions = {
  qrbasic: {
    QR_EXTRA_TO_COME: "Os códigos QR adicionais ainda não estão disponíveis.",
    SEND_DETAILS_AGAIN: "Enviar novamente",
    DETAILS_NOT_SENT:
      "Não foi possível guardar o nome, as informações e a fotografia para os seus visitantes. Envie-os novamente ou introduza-os mais tarde nas definições da sua campainha.",
  },
  doorkeeper: {
    CAMERA_REFUSED: "O Kyvo precisa da câmara do seu telefone para ler o código.",
    LEAVE_FULL_SCREEN: "Sair do ecrã inteiro",
    FULL_SCREEN: "Ecrã inteiro",
    SHARE: "Partilhar",
    REPLAY: "Reproduzir novamente",
    PAUSE: "Pausa",
    PLAY: "Reproduzir",
    NEXT_CAPTURE: "Captura mais antiga",
    PREVIOUS_CAPTURE: "Captura mais recente",
    CAPTURE_NOT_LOADED: "Não foi possível carregar esta captura.",
    CAPTURES_NOT_LOADED: "Não foi possível carregar as fotos e os vídeos.",
    NO_CAPTURES: "Ainda não há fotos nem vídeos",
    VIDEO_OF: "Vídeo, {{time}}",
    PICTURE_OF: "Foto, {{time}}",
    YESTERDAY: "Ontem",
    TODAY: "Hoje",
  },
  motor: {
    HISTORY_EMPTY: "Ainda não há eventos.",
    REMOTE_DELETE_FAILED_BODY:
      "Um comando que reste continua a abrir o seu portão. Fique perto do portão e tente novamente.",
    REMOTE_DELETE_FAILED_TITLE: "Nem todos os comandos foram eliminados",
    SETTING_NOT_TAKEN: "O seu portão manteve a definição. Fique por perto e tente novamente.",
    CREATE_FAILED_BODY:
      "Não foi possível registar a motorização. Verifique se o telemóvel está ligado à Internet e perto do portão e tente novamente.",
  },
  addProduct: {
    WIZARD_TO_COME: "Esta versão da aplicação ainda não permite adicionar este produto.",
    PLACES_NOT_LOADED: "Não foi possível carregar a lista de cidades.",
    NO_PLACES_IN_COUNTRY: "Ainda não há cidades disponíveis neste país.",
    NO_PLACE_FOUND: "Nenhuma cidade encontrada",
    GROUP_WITHOUT_MEMBERS: 'O grupo "{{name}}" foi criado, mas não foi possível adicionar os produtos.',
  },
  orbelle: {
    EXECUTE_COMMAND: "Enviar um comando",
    OPEN_STATUS: "Aberto",
    OPENING_STATUS: "Abertura em curso",
    CLOSED_STATUS: "Fechado",
    CLOSING_STATUS: "Fecho em curso",
  },
  productRelated: {
    NO_OBJECT_TITLE: "Ainda não há nenhum dispositivo associado.",
    NO_OBJECT_BODY: 'Escolha > "Adicionar um produto" no menu ou prima o botão abaixo.',
    NO_OBJECT_BUTTON_LABEL: "Adicionar um dispositivo",
  },
  scenarios: {
    DELAY_MANDATORY_DESCRIPTION: "Escolha a duração do temporizador",
  },
  translation: {
    COMMAND_FAILED: "{{name}}: o comando não foi executado",
    YES: "Sim",
    NO: "Não",
    NAME: "Apelido",
    FIRSTNAME: "Nome próprio",
    CLOSE: "Fechar",
    SHOW_PASSWORD: "Mostrar a palavra-passe",
    CREATE_GROUP_ERROR: "Não foi possível criar o grupo",
    LOGIN_ERROR_SERVER: "O servidor encontrou um erro",
    HOURS: "Horas",
    MINUTES: "Minutos",
    SECONDS: "Segundos",
    field_too_big: "Este campo não pode ter mais de {{max}} caracteres",
  },
  wirepilot: {
    CURRENT_MODE: "Modo atual",
    CURRENT_MODE_SHORT: "Modo",
    DEVICE_ON: "Dispositivo ligado",
    DEVICE_OFF: "Dispositivo desligado",
  },
};

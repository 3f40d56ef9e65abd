import type { ActionPayloads, AppAction } from "../actions";
import type { NotificationPushState, PushPayload } from "../state";

const initialState: NotificationPushState = {
  list: [],
  sav: null,
  token: "",
  fromBackground: {},
  motorErrorsHistory: [],
};

/** Whether both messages report the same fault of a gate: the newer message then replaces the older one. */
function isSameFault(one: PushPayload, other: PushPayload): boolean {
  const fields = ["channelId", "objectId", "errorId"];
  return one.channelId === "motor" && fields.every((field) => String(one[field]) === String(other[field]));
}

type Deletion = ActionPayloads["NOTIFICATIONS::PUSH::DELETE"];

function add(state: NotificationPushState, payload: ActionPayloads["NOTIFICATIONS::PUSH::ADD"]) {
  // Lists tell their entries apart by the timestamp, and messages may arrive within one millisecond.
  const timestamp = Math.max(Date.now(), (state.list.at(-1)?.timestamp ?? 0) + 1);
  const entry = { ...payload, timestamp };
  const { channelId } = payload.message;
  // An assistance request concerns one moment: only the newest counts.
  if (channelId === "sav") return { ...state, sav: entry };
  const others = state.list.filter(({ message }) => !isSameFault(message, payload.message));
  return { ...state, list: [...others, entry] };
}

function remove(state: NotificationPushState, { delBackground, sav, timestamp }: Deletion) {
  const rest = delBackground || sav ? { ...state, fromBackground: false as const } : state;
  if (sav) return { ...rest, sav: false as const };
  const place = rest.list.findIndex((entry) => entry.timestamp === timestamp);
  return place < 0 ? rest : { ...rest, list: rest.list.filter((_, at) => at !== place) };
}

export function notificationPushReducer(
  state: NotificationPushState = initialState,
  action: AppAction,
): NotificationPushState {
  switch (action.type) {
    case "USER::LOGGED_OUT":
      // The next user must not see these notifications. The token belongs to the phone, so it stays.
      return { ...initialState, token: state.token };
    case "NOTIFICATION::PUSH::SET::TOKEN":
      return { ...state, token: action.payload.token };
    case "NOTIFICATIONS::PUSH::ADD":
      return add(state, action.payload);
    case "NOTIFICATIONS::PUSH::DELETE":
      return remove(state, action.payload);
    case "NOTIFICATION::PUSH::IN::BACKGROUND":
      return { ...state, fromBackground: action.payload };
    case "NOTIFICATION::PUSH::MOTOR::HISTORY":
      return { ...state, motorErrorsHistory: [action.payload, ...state.motorErrorsHistory] };
    default:
      return state;
  }
}

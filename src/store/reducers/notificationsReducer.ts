import type { AppAction } from "../actions";
import type { NotificationsState } from "../state";

const initialState: NotificationsState = {};

export function notificationsReducer(
  state: NotificationsState = initialState,
  action: AppAction,
): NotificationsState {
  if (action.type !== "NOTIFICATIONS::FILL") return state;
  const { list, sections } = action.payload;
  return { list, sections };
}

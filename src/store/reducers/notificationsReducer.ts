/*
 * Holds the notification list with its sections, and how its loading stands.
 */
import type { AppAction } from "../actions";
import type { NotificationsState } from "../state";

const initialState: NotificationsState = {};

export function notificationsReducer(
  state: NotificationsState = initialState,
  action: AppAction,
): NotificationsState {
  switch (action.type) {
    case "NOTIFICATIONS::FILL":
      // The old state isn't spread here, so a new list also clears `load`, be it "running" or
      // "failed".
      return { list: action.payload.list, sections: action.payload.sections };
    case "NOTIFICATIONS::LOAD":
      return { ...state, load: action.payload };
    default:
      return state;
  }
}

import type { AppAction } from "../actions";
import type { AppState } from "../state";

const initialState: AppState = {
  previousRoute: false,
  refreshNeeded: false,
  refreshes: 0,
  focusAddedProduct: false,
  simultaneaousPanResponder: [],
};

export function appReducer(state: AppState = initialState, action: AppAction): AppState {
  switch (action.type) {
    case "USER::LOGGED_OUT":
      return { ...state, refreshNeeded: false };
    case "APP::REFRESH":
      return { ...state, refreshes: state.refreshes + 1 };
    case "APP_REFRESH_NEEDED":
      return {
        ...state,
        refreshNeeded: action.payload,
        // When the home could be read after all, the pages read their own data again, because most of it failed to
        // load, too.
        refreshes: state.refreshes + Number(state.refreshNeeded && !action.payload),
      };
    case "APP::FOCUS::ADDED::PRODUCT":
      return { ...state, focusAddedProduct: action.payload };
    default:
      return state;
  }
}

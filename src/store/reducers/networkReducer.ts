import type { AppAction } from "../actions";
import type { NetworkState } from "../state";

/** Until the phone reports otherwise, the internet counts as reachable. */
const initialState: NetworkState = {
  isConnected: true,
  isWifiEnabled: true,
  type: "4g",
  isInternetReachable: true,
  wifiPasswordTemp: "",
  details: null,
  serverIsDown: false,
};

export function networkReducer(state: NetworkState = initialState, action: AppAction): NetworkState {
  switch (action.type) {
    case "UPDATE_CONNECTIVITY":
    case "NETWORD::REMIND::WIFI::PASSWORD::TEMP":
      return { ...state, ...action.payload };
    case "USER::LOGGED_OUT":
      // Without a user, nothing would notice that the cloud is back.
      return { ...state, serverIsDown: false };
    case "APP::SERVER::IS::DOWN":
      return { ...state, serverIsDown: action.payload };
    default:
      return state;
  }
}

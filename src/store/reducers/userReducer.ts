import type { AppAction } from "../actions";
import type { UserState } from "../state";
import { changeSetting, keepSettings } from "./settings";

const signedOut: UserState = {
  loggedIn: false,
  email: "",
  login: "",
  isTester: false,
  testerOptions: {},
  s2_token: "",
  assInProgress: false,
  googleHomePin: false,
  userId: -1,
};

export function userReducer(state: UserState = signedOut, action: AppAction): UserState {
  switch (action.type) {
    case "USER::LOGGED_IN": {
      const { email } = action.payload;
      return { ...state, ...action.payload, ...(email && { login: email }) };
    }
    case "USER::LOGGED_OUT":
      return signedOut;
    case "directToken":
    case "USER::SET::IS::TESTER":
    case "USER::SET::TESTER::OPTIONS":
    case "USER::SET::NAME":
    case "USER::SET::ASS::IN::PROGRESS":
      return { ...state, ...action.payload };
    case "USER::SET::GOOGLE::HOME::PIN":
    case "USER::FILL::INFOS":
      return keepSettings({ ...state, ...action.payload }, state);
    case "SETTING::WISH":
    case "SETTING::TAKEN":
    case "SETTING::END":
      return action.payload.owner === "account" ? changeSetting(state, action) : state;
    default:
      return state;
  }
}

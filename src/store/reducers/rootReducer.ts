import { combineReducers } from "redux";
import type { AppAction } from "../actions";
import type { AccountIdentity, RootState } from "../state";
import { appReducer } from "./appReducer";
import { networkReducer } from "./networkReducer";
import { notificationPushReducer } from "./notificationPushReducer";
import { notificationsReducer } from "./notificationsReducer";
import { objectsReducer } from "./objectsReducer";
import { roomsReducer } from "./roomsReducer";
import { userReducer } from "./userReducer";

const slices = combineReducers({
  user: userReducer,
  network: networkReducer,
  rooms: roomsReducer,
  objects: objectsReducer,
  app: appReducer,
  notifications: notificationsReducer,
  notificationPush: notificationPushReducer,
});

function signedInAccount(action: AppAction): AccountIdentity | undefined {
  if (action.type === "USER::LOGGED_IN") return { id: action.payload.id, email: action.payload.email };
  if (action.type === "USER::FILL::INFOS") return { id: action.payload.userId };
  return undefined;
}

/**
 * Accounts of one identity provider share their login text, so the ids decide where both are known.
 * An account may change its email address, but only while it is signed in.
 */
function isAnother({ user, app }: RootState, account: AccountIdentity): boolean {
  const owner = app.dataOwner;
  if (!owner) return false;
  if (owner.id !== undefined && account.id !== undefined) return owner.id !== account.id;
  return !user.loggedIn && !!owner.email && !!account.email && owner.email !== account.email;
}

/** Removes the account's data. What belongs to the phone stays: its network and its push token. */
function clearAccountData(state: RootState, action: AppAction): RootState {
  const { reload } = state.objects;
  const { token } = state.notificationPush;
  const fresh = slices(undefined, action);
  return {
    ...state,
    network: { ...state.network, wifiPasswordTemp: "" },
    rooms: fresh.rooms,
    objects: { ...fresh.objects, reload },
    notifications: fresh.notifications,
    notificationPush: { ...fresh.notificationPush, token },
  };
}

function noteOwner(state: RootState, { id, email }: AccountIdentity, isNew: boolean): RootState {
  const known = isNew ? undefined : state.app.dataOwner;
  const dataOwner = { id: id ?? known?.id, email: email || known?.email };
  return { ...state, app: { ...state.app, dataOwner } };
}

export function rootReducer(state: RootState | undefined, action: AppAction): RootState {
  const account = signedInAccount(action);
  if (!account) return slices(state, action);
  const current = state ?? slices(undefined, action);
  const isNew = isAnother(current, account);
  return slices(noteOwner(isNew ? clearAccountData(current, action) : current, account, isNew), action);
}

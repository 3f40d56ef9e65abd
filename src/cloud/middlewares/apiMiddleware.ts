import { type AppAction, appRefresh, appServerIsDown, plainAction } from "@/store/actions";
import type { RootState } from "@/store/state";
import type { AppDispatch, AppMiddleware } from "@/store/types";
import { getObjects } from "../builders/reading";
import { checkUserIsGranted } from "../session/checkSession";
import { startWs, watchSignOut } from "../session/signIn";

const isSessionRefused = (errCode: number) => errCode === 400 || errCode === 401;

async function renewSession(): Promise<boolean> {
  const answer = await checkUserIsGranted().catch(() => ({ errCode: 401 }));
  return typeof answer !== "object" || answer.errCode !== 401;
}

/** A stored session counts from the start on, before the cloud has confirmed it. */
const hasSession = ({ user }: RootState) => user.loggedIn || user.s2_token !== "";

/** Loads every record again, with one session check and one repetition when the session is refused. */
async function reload(dispatch: AppDispatch) {
  const hasSignedOut = watchSignOut();
  let { errCode } = await getObjects();
  if (isSessionRefused(errCode) && (await renewSession())) ({ errCode } = await getObjects());

  if (hasSignedOut()) return;
  if (errCode === 200) await startWs();
  else if (errCode === -1) dispatch(plainAction("APP_REFRESH_NEEDED", true));
  else if (isSessionRefused(errCode)) {
    dispatch(plainAction("OBJECTS::RELOAD", { status: false }));
    dispatch(plainAction("APP_REFRESH_NEEDED", false));
  }
}

export const apiMiddleware: AppMiddleware =
  ({ dispatch, getState }) =>
  (next) =>
  (incoming) => {
    const action = incoming as AppAction;
    switch (action.type) {
      case "APP::REFRESH":
        // The phone reports its network, and returns to the app, while nobody is signed in too.
        if (hasSession(getState())) reload(dispatch);
        return undefined;
      case "UPDATE_CONNECTIVITY":
        if (action.payload.isInternetReachable === true) dispatch(appRefresh());
        break;
      case "USER::LOGGED_IN":
        dispatch(appServerIsDown(false));
        break;
      case "USER::LOGGED_OUT":
        dispatch(plainAction("APP_CLEAN_VISIBLE", undefined));
        break;
    }
    return next(action);
  };

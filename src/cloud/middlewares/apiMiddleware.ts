import { type AppAction, appRefresh, appServerIsDown, plainAction } from "@/store/actions";
import { getObjectById } from "@/store/selectors";
import type { RootState } from "@/store/state";
import type { AppMiddleware } from "@/store/types";
import { restAims } from "../aims/looks";
import { getObjects, stopTrying } from "../loadHome";
import { tellNewToken } from "../session/tellNewToken";

/** A stored session counts from the start on, before the cloud has confirmed it. */
const hasSession = ({ user }: RootState) => user.loggedIn || user.s2_token !== "";

export const apiMiddleware: AppMiddleware =
  ({ dispatch, getState }) =>
  (next) =>
  (incoming) => {
    const action = incoming as AppAction;
    switch (action.type) {
      case "APP::REFRESH":
        // This action also comes while nobody is signed in: when the phone reports its network, or the user returns to
        // the app.
        if (hasSession(getState())) getObjects();
        break;
      case "UPDATE_CONNECTIVITY":
        if (action.payload.isInternetReachable === true) dispatch(appRefresh());
        break;
      case "OBJECT::DELETE":
        // An account holds a limited number of phones: it may have room for this one now.
        if (getObjectById(getState(), action.payload.objectId)?.typeName === "Mobile") tellNewToken();
        break;
      case "USER::LOGGED_IN":
        dispatch(appServerIsDown(false));
        break;
      case "USER::LOGGED_OUT":
        stopTrying();
        restAims();
        dispatch(plainAction("APP_CLEAN_VISIBLE", undefined));
        break;
    }
    return next(action);
  };

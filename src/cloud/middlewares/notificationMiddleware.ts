import type { Moment } from "@/records/types";
import { type AppAction, plainAction } from "@/store/actions";
import type { AppMiddleware } from "@/store/types";
import { isAfter, nextMoment } from "../loading/arrivals";
import { explainNotifications, getNotifications } from "../notificationList";

export const notificationMiddleware: AppMiddleware = ({ dispatch, getState }) => {
  let shownFrom: Moment | undefined;
  return (next) => (incoming) => {
    const action = incoming as AppAction;
    if (action.type === "OBJECTS::FILL") {
      next(action);
      // The notifications may have been read before the devices that they name.
      const { list } = getState().notifications;
      if (list) dispatch(plainAction("NOTIFICATIONS::FILL", explainNotifications(list, getState())));
      return undefined;
    }
    if (action.type !== "NOTIFICATIONS::GET") return next(action);
    dispatch(plainAction("NOTIFICATIONS::LOAD", "running"));
    const askedAt = nextMoment();
    getNotifications().then(({ data }) => {
      // An earlier request may be answered last, with a list that lacks the newest alert.
      if (isAfter(shownFrom, askedAt)) return;
      if (data) shownFrom = askedAt;
      dispatch(
        data ? plainAction("NOTIFICATIONS::FILL", data) : plainAction("NOTIFICATIONS::LOAD", "failed"),
      );
    });
    return undefined;
  };
};

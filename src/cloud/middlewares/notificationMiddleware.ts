import { type AppAction, plainAction } from "@/store/actions";
import type { AppMiddleware } from "@/store/types";
import { getNotifications } from "../notificationList";

export const notificationMiddleware: AppMiddleware =
  ({ dispatch }) =>
  (next) =>
  (incoming) => {
    const action = incoming as AppAction;
    if (action.type !== "NOTIFICATIONS::GET") return next(action);
    dispatch(plainAction("NOTIFICATIONS::LOAD", "running"));
    getNotifications().then(({ data }) =>
      dispatch(
        data ? plainAction("NOTIFICATIONS::FILL", data) : plainAction("NOTIFICATIONS::LOAD", "failed"),
      ),
    );
    return undefined;
  };

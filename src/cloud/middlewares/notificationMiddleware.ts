import { type AppAction, plainAction } from "@/store/actions";
import type { AppMiddleware } from "@/store/types";
import { getNotifications } from "../notificationList";

export const notificationMiddleware: AppMiddleware =
  ({ dispatch }) =>
  (next) =>
  (incoming) => {
    const action = incoming as AppAction;
    if (action.type !== "NOTIFICATIONS::GET") return next(action);
    getNotifications().then(({ data }) => {
      if (data) dispatch(plainAction("NOTIFICATIONS::FILL", data));
    });
    return undefined;
  };

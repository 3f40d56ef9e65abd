/*
 * Answers a request for the notifications by reading them from the cloud, and dispatches the
 * result as `NOTIFICATIONS::FILL`. Other actions pass through unchanged.
 */
import { getNotifications } from "@/cloud/records/notificationList";
import { type AppAction, plainAction } from "../actions";
import type { AppMiddleware } from "../types";

export const notificationMiddleware: AppMiddleware =
  ({ dispatch }) =>
  (next) =>
  (incoming) => {
    const action = incoming as AppAction;
    if (action.type !== "NOTIFICATIONS::GET") return next(action);
    getNotifications().then(({ data }) => {
      // Without data, the list in the store stays as it was.
      if (data) dispatch(plainAction("NOTIFICATIONS::FILL", data));
    });
    return undefined;
  };

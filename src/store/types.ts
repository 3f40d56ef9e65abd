import type { Dispatch, Middleware, Store } from "redux";
import type { ActionOf, AppAction } from "./actions";
import type { RootState } from "./state";

export type AppStore = Store<RootState, AppAction>;

export interface AppDispatch extends Dispatch<AppAction> {
  /** Resolves to whether the server has taken the wish for every task. */
  (action: ActionOf<"HEATER::PROGRAM::DEACTIVATE">): Promise<boolean>;
}

export type AppMiddleware = Middleware<unknown, RootState, AppDispatch>;

import type { Dispatch, Middleware, Store } from "redux";
import type { AppAction } from "./actions";
import type { RootState } from "./state";

export type AppStore = Store<RootState, AppAction>;

export type AppDispatch = Dispatch<AppAction>;

export type AppMiddleware = Middleware<unknown, RootState, AppDispatch>;

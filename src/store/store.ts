import { applyMiddleware, createStore } from "redux";
import { apiMiddleware } from "./middlewares/apiMiddleware";
import { notificationMiddleware } from "./middlewares/notificationMiddleware";
import { objectsiMiddleware } from "./middlewares/objectsiMiddleware";
import { rootReducer } from "./reducers/rootReducer";
import type { AppStore } from "./types";

export const createAppStore = (): AppStore =>
  createStore(rootReducer, applyMiddleware(apiMiddleware, objectsiMiddleware, notificationMiddleware));

/** The one store of the app. It lives in memory only. */
export const store = createAppStore();

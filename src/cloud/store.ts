import { applyMiddleware, createStore } from "redux";
import { injectStore } from "@/store/appStore";
import { rootReducer } from "@/store/reducers/rootReducer";
import type { AppStore } from "@/store/types";
import { apiMiddleware } from "./middlewares/apiMiddleware";
import { notificationMiddleware } from "./middlewares/notificationMiddleware";
import { objectsiMiddleware } from "./middlewares/objectsiMiddleware";

export const createAppStore = (): AppStore =>
  createStore(rootReducer, applyMiddleware(apiMiddleware, objectsiMiddleware, notificationMiddleware));

/** The one store of the app, kept only in memory. Code that doesn't belong to the start reaches it by `appStore()`. */
export const store = createAppStore();
injectStore(store);

import { browserStorage } from "../web/browserStorage";
import type { KeyValueStorage } from "./types";

export const storage: KeyValueStorage = {
  get: async (key) => browserStorage.getItem(key),
  set: async (key, value) => browserStorage.setItem(key, value),
  remove: async (key) => browserStorage.removeItem(key),
};

import * as SecureStore from "expo-secure-store";
import { rememberUnwritten } from "../storage/rememberUnwritten";
import { entryKey } from "./entryKey";
import type { SecureEntry, SecureStorage } from "./types";

// A door call may wake the app while the phone is locked, and the app signs in before it shows anything.
const options = { keychainAccessible: SecureStore.AFTER_FIRST_UNLOCK };

export const secureStorage: SecureStorage = rememberUnwritten({
  async get(name) {
    const text = await SecureStore.getItemAsync(entryKey(name), options);
    return text ? (JSON.parse(text) as SecureEntry) : null;
  },
  set: (name, { username, password }) =>
    SecureStore.setItemAsync(entryKey(name), JSON.stringify({ username, password }), options),
  remove: (name) => SecureStore.deleteItemAsync(entryKey(name), options),
});

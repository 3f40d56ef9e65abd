import AsyncStorage from "@react-native-async-storage/async-storage";
import { rememberUnwritten } from "./rememberUnwritten";
import type { KeyValueStorage } from "./types";

export const storage: KeyValueStorage = rememberUnwritten({
  get: (key) => AsyncStorage.getItem(key),
  set: (key, value) => AsyncStorage.setItem(key, value),
  remove: (key) => AsyncStorage.removeItem(key),
});

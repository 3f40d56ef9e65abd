import { useEffect, useRef } from "react";
import { View } from "react-native";
import { Api } from "@/cloud/Api";
import { getUserCredentials, KEYCHAIN_FAILURE, type UserCredentials } from "@/cloud/credentials";
import { setRatingSchedule, updateCountry, updateLanguage } from "@/cloud/preferences";
import { takeUpOpenChange } from "@/cloud/session/changeEntry";
import { store } from "@/cloud/store";
import { phoneLanguageReady } from "@/i18n";
import { appState } from "@/platform/appState";
import { locale } from "@/platform/locale";
import { useAppGlobal } from "@/shell/AppContext";
import type { Navigation, RouteOf } from "@/shell/navigation/routes";
import { type ObjectsMap, readObjectsMap } from "@/shell/objectsMap";
import { orAfter, pause } from "@/timing";

interface AuthLoadingScreenProps {
  navigation: Navigation;
  route: RouteOf<"AuthLoading">;
}

/** How long the first page waits for its texts, in ms. It speaks English until they come. */
const TEXTS_PATIENCE = 2000;
/** How long the devices wait for the map of their types, in ms. They are shown by the built-in one then. */
const MAP_PATIENCE = 2000;
/** Between attempts to learn who is signed in, in ms. */
const KEYCHAIN_PAUSE = 500;

/** Answers whether the cloud's own map of types is known. */
async function learnTypes(setObjectsMap: (map: ObjectsMap) => void): Promise<boolean> {
  const map = await readObjectsMap();
  if (map) setObjectsMap(map);
  return map !== undefined;
}

const untilAppChanges = () =>
  new Promise<void>((resolve) => {
    const stop = appState.subscribe(() => {
      stop();
      resolve();
    });
  });

/**
 * A phone's keychain may be busy for a moment. An iPhone starts the app for a message also before it was unlocked, and
 * says only then who is signed in.
 */
async function readCredentials(attempts = 5): Promise<UserCredentials> {
  const credentials = await getUserCredentials(store);
  const isUnknown = "error" in credentials && credentials.error === KEYCHAIN_FAILURE;
  if (!isUnknown || attempts === 1) return credentials;
  if (appState.current() !== "active") {
    await untilAppChanges();
    return readCredentials(attempts);
  }
  await pause(KEYCHAIN_PAUSE);
  return readCredentials(attempts - 1);
}

/**
 * Whoever signed in before is led home at once, whatever the cloud says: it may be out of reach. Only a refused
 * sign-in leads from there to the login screen.
 */
async function startUp({ navigate }: Navigation, setObjectsMap: (map: ObjectsMap) => void) {
  const credentials = await readCredentials();
  await orAfter(TEXTS_PATIENCE, phoneLanguageReady);
  if ("error" in credentials) return navigate("Auth");
  navigate("App");
  takeUpOpenChange();

  const learning = learnTypes(setObjectsMap);
  await Api.loadFirst(orAfter(MAP_PATIENCE, learning));
  learning.then((isKnown) => isKnown || learnTypes(setObjectsMap));

  const { languageCode, countryCode } = locale.preferred();
  updateLanguage(languageCode);
  updateCountry(countryCode);
  await setRatingSchedule({});
}

/** The first screen of every start: decides between the sign-in area and the home. */
export function AuthLoadingScreen({ navigation, route }: AuthLoadingScreenProps) {
  const { setObjectsMap } = useAppGlobal();
  const { params } = route;
  const handled = useRef<unknown>(null);

  useEffect(() => {
    if (handled.current !== null && (handled.current === params || !params?.redo)) return;
    handled.current = params;
    startUp(navigation, setObjectsMap);
  }, [params, navigation, setObjectsMap]);

  return <View style={{ flex: 1, opacity: 0 }} />;
}

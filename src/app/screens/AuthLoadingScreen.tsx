import { useEffect, useRef } from "react";
import { View } from "react-native";
import { Api } from "@/cloud/Api";
import { getUserCredentials, KEYCHAIN_FAILURE, type UserCredentials } from "@/cloud/credentials";
import { setRatingSchedule, updateCountry, updateLanguage } from "@/cloud/preferences";
import { takeUpOpenChange } from "@/cloud/session/changeCredentials";
import { store } from "@/cloud/store";
import { phoneLanguageReady } from "@/i18n";
import { appPresence } from "@/platform/appPresence";
import { locale } from "@/platform/locale";
import type { Navigation, RouteOf } from "@/shell/navigation/routes";
import { useFirstLoad } from "@/shell/useFirstLoad";
import { orAfter, pause } from "@/timing";

interface AuthLoadingScreenProps {
  navigation: Navigation;
  route: RouteOf<"AuthLoading">;
}

/** How long the first page waits for texts in the phone's language, in ms. After that it opens in English. */
const TEXTS_PATIENCE = 2000;
/** Pause between attempts to read from the keychain who is signed in, in ms. */
const KEYCHAIN_PAUSE = 500;

const untilAppChanges = () =>
  new Promise<void>((resolve) => {
    const stop = appPresence.subscribe(() => {
      stop();
      resolve();
    });
  });

/**
 * Tries again, because a keychain may be busy for a moment. A message may also start the app on a locked iPhone, whose
 * keychain can't be read until it is unlocked.
 */
async function readCredentials(attempts = 5): Promise<UserCredentials> {
  const credentials = await getUserCredentials(store);
  const isUnknown = "error" in credentials && credentials.error === KEYCHAIN_FAILURE;
  if (!isUnknown || attempts === 1) return credentials;
  if (appPresence.current() !== "active") {
    await untilAppChanges();
    return readCredentials(attempts);
  }
  await pause(KEYCHAIN_PAUSE);
  return readCredentials(attempts - 1);
}

/**
 * Opens the home at once for a user who signed in before, without asking the cloud, which may be out of reach. The
 * login screen only opens if the cloud then refuses the sign-in.
 */
async function openHomeOrSignIn({ navigate }: Navigation, loadHome: () => Promise<void>) {
  const credentials = await readCredentials();
  await orAfter(TEXTS_PATIENCE, phoneLanguageReady);
  if ("error" in credentials) return navigate("Auth");
  await Api.recallUser();
  // Begins to open the event channel before the home is drawn, because the home's reading waits a moment for it.
  await Api.startWs();
  navigate("App");
  takeUpOpenChange();
  await loadHome();

  const { languageCode, countryCode } = locale.preferred();
  updateLanguage(languageCode);
  updateCountry(countryCode);
  await setRatingSchedule({});
}

/** The first screen of every start: decides between the sign-in area and the home. */
export function AuthLoadingScreen({ navigation, route }: AuthLoadingScreenProps) {
  const loadHome = useFirstLoad();
  const { params } = route;
  const handled = useRef<unknown>(null);

  useEffect(() => {
    if (handled.current !== null && (handled.current === params || !params?.redo)) return;
    handled.current = params;
    openHomeOrSignIn(navigation, loadHome);
  }, [params, navigation, loadHome]);

  return <View style={{ flex: 1, opacity: 0 }} />;
}

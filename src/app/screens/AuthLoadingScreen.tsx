import type { NavigationProp, ParamListBase, RouteProp } from "@react-navigation/native";
import { useEffect, useRef } from "react";
import { View } from "react-native";
import { Api } from "@/cloud/Api";
import { getUserCredentials } from "@/cloud/credentials";
import { setRatingSchedule, updateCountry, updateLanguage } from "@/cloud/preferences";
import { store } from "@/cloud/store";
import { locale } from "@/platform/locale";
import { useAppGlobal } from "@/shell/AppContext";
import { fallbackObjectsMap, getConfigFromServer, type ObjectsMap } from "@/shell/objectsMap";
import { appServerIsDown } from "@/store/actions";

interface AuthLoadingScreenProps {
  navigation: NavigationProp<ParamListBase>;
  route: RouteProp<Record<string, { redo?: boolean } | undefined>>;
}

type SessionAnswer = Awaited<ReturnType<typeof Api.checkUserIsGranted>>;

/** Stored credentials that no longer work ask for new ones; anything else is a matter of the network. */
function signInParams(answer: SessionAnswer | undefined) {
  const isRefused = typeof answer === "object" && answer?.errCode === 401;
  return isRefused ? { screen: "Login" } : { network: "error" };
}

async function startUp(
  navigate: (route: string, params?: object) => void,
  setObjectsMap: (map: ObjectsMap) => void,
) {
  const credentials = await getUserCredentials(store);
  if ("error" in credentials) return navigate("Auth");

  const config = await getConfigFromServer();
  setObjectsMap(config && config.errCode === 200 && config.res ? config.res : fallbackObjectsMap);

  const answer = await Api.checkUserIsGranted().catch(() => undefined);
  if (answer !== true) return navigate("Auth", signInParams(answer));

  store.dispatch(appServerIsDown(false));
  await Api.getObjects();
  await Api.getRooms();
  navigate("App");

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
    startUp(navigation.navigate as (route: string, params?: object) => void, setObjectsMap);
  }, [params, navigation, setObjectsMap]);

  return <View style={{ flex: 1, opacity: 0 }} />;
}

import type { NavigationProp, ParamListBase, RouteProp } from "@react-navigation/native";
import { useEffect } from "react";
import { useTranslation } from "react-i18next";
import { Api } from "@/cloud/Api";
import type { SignInResult } from "@/cloud/session/signIn";
import { showToast } from "@/platform/toasts";
import { useAppSelector } from "@/store/hooks";
import { useBackToWelcome } from "../page/useBackToWelcome";
import { ServerSelector } from "../server/ServerSelector";
import { useBecomeTester, useServerChoice } from "../server/useServerChoice";
import { alertUser } from "./alertUser";
import type { LoginValues } from "./LoginForm";
import { LoginScreen as Template } from "./template/LoginScreen";

interface LoginScreenProps {
  /** Why the user was signed out, if the cloud did it. */
  route: RouteProp<Record<string, { refusal?: SignInResult } | undefined>>;
  navigation: NavigationProp<ParamListBase>;
}

export function LoginScreen({ navigation, route }: LoginScreenProps) {
  const { t } = useTranslation();
  const isConnected = useAppSelector(({ network }) => network.isConnected);
  const { isOpen, tap, checkMultiServer, selector } = useServerChoice();
  const becomeTester = useBecomeTester();
  useBackToWelcome();

  const refusal = route.params?.refusal;
  useEffect(() => {
    if (refusal) alertUser(refusal);
  }, [refusal]);

  const move = (route: string, params = {}) => {
    if (isConnected) navigation.navigate(route, params);
    else showToast(t("INTERNET_NOT_AVAILABLE"));
  };

  async function submit({ login, password }: LoginValues) {
    try {
      await checkMultiServer();
      const result = await Api.login(login.trim(), password.trim());
      if (result.errCode !== 200) alertUser(result);
    } catch {
      // The phone's own storage failed.
      alertUser({});
    }
  }

  return (
    <Template
      move={move}
      submit={submit}
      showServerSelectorTap={() => tap() && becomeTester()}
      serverSelector={isOpen && <ServerSelector {...selector} />}
    />
  );
}

import type { NavigationProp, ParamListBase } from "@react-navigation/native";
import { useTranslation } from "react-i18next";
import { Api } from "@/cloud/Api";
import { showToast } from "@/platform/toasts";
import { useAppSelector } from "@/store/hooks";
import { useBackToWelcome } from "../page/useBackToWelcome";
import { ServerSelector } from "../server/ServerSelector";
import { useBecomeTester, useServerChoice } from "../server/useServerChoice";
import { alertUser } from "./alertUser";
import type { LoginValues } from "./LoginForm";
import { LoginScreen as Template } from "./template/LoginScreen";

interface LoginScreenProps {
  navigation: NavigationProp<ParamListBase>;
}

export function LoginScreen({ navigation }: LoginScreenProps) {
  const { t } = useTranslation();
  const isConnected = useAppSelector(({ network }) => network.isConnected);
  const { isOpen, tap, checkMultiServer, selector } = useServerChoice();
  const becomeTester = useBecomeTester();
  useBackToWelcome();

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

import { useEffect } from "react";
import { useTranslation } from "react-i18next";
import { Api } from "@/cloud/Api";
import { showToast } from "@/platform/toasts";
import { useStep } from "@/shell/navigation/useStep";
import { useAppSelector } from "@/store/hooks";
import { useDialog } from "@/ui";
import { toWelcome, useWayBack } from "../page/useWayBack";
import { ServerSelector } from "../server/ServerSelector";
import { useBecomeTester, useServerChoice } from "../server/useServerChoice";
import type { LoginValues } from "./LoginForm";
import { tellRefusal } from "./tellRefusal";
import { LoginScreen as Template } from "./template/LoginScreen";

export function LoginScreen() {
  const { t } = useTranslation();
  const isConnected = useAppSelector(({ network }) => network.isConnected);
  const { isOpen, tap, checkMultiServer, selector } = useServerChoice();
  const becomeTester = useBecomeTester();
  const { navigation, params, goTo } = useStep<"Login">();
  useWayBack(toWelcome);

  const dialog = useDialog();
  const { refusal } = params;
  // biome-ignore lint/correctness/useExhaustiveDependencies: each refusal is told once.
  useEffect(() => {
    if (refusal) tellRefusal(dialog, refusal);
  }, [refusal]);

  const ifConnected = (move: () => void) => {
    if (isConnected) move();
    else showToast(t("INTERNET_NOT_AVAILABLE"));
  };

  async function submit({ login, password }: LoginValues) {
    try {
      await checkMultiServer();
      const result = await Api.login(login.trim(), password.trim());
      if (result.errCode !== 200 && !result.isOvertaken) tellRefusal(dialog, result);
    } catch {
      // The phone's own storage failed.
      tellRefusal(dialog, {});
    }
  }

  return (
    <Template
      move={(route) => ifConnected(() => goTo(route))}
      recoverPassword={(login) => ifConnected(() => navigation.navigate("LostPassword", { login }))}
      submit={submit}
      showServerSelectorTap={() => tap() && becomeTester()}
      serverSelector={isOpen && <ServerSelector {...selector} />}
    />
  );
}

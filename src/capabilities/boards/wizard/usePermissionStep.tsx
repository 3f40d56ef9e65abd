import { useNavigation } from "@react-navigation/native";
import { useCallback, useEffect, useRef } from "react";
import { useTranslation } from "react-i18next";
import { appPresence } from "@/platform/appPresence";
import { links } from "@/platform/links";
import { permissions } from "@/platform/permissions";
import type { Permission } from "@/platform/permissions/types";
import { phoneOS } from "@/platform/phoneOS";
import { ModalContainer } from "@/ui";
import { useDialog } from "@/ui/modal/useDialog";
import { areAllowed, boardPermissions } from "../adapter/boardPermissions";

type Verdict = "granted" | "refused" | "open";

const verdictOf = (answer: boolean | undefined): Verdict =>
  answer === undefined ? "open" : answer ? "granted" : "refused";

const isAllowed = () => areAllowed(boardPermissions);

/** Whether the phone may look for boards, asked where it is not settled. An iPhone has asked by itself, once for all. */
async function handlePermissions(alsoWanted: Permission[] = []): Promise<boolean> {
  if (await isAllowed()) return true;
  if (phoneOS() === "ios") return false;
  const answers = await permissions.requestAll([...alsoWanted, ...boardPermissions]);
  return boardPermissions.every((permission) => answers[permission] === "granted");
}

/**
 * Gives a function that asks for what Bluetooth needs and, when it is refused, explains why and asks once more. It
 * answers once the user has decided; who asks meanwhile waits for the same answer. Whoever refuses leaves the wizard, unless
 * it has pages that need no Bluetooth; whoever closes the question stays, and is asked again when the page needs an answer.
 */
export function usePermissionStep(canDoWithout = false) {
  const { t } = useTranslation();
  const dialog = useDialog();
  const navigation = useNavigation();
  const asking = useRef<Promise<Verdict>>(undefined);
  const latest = useRef({ t, dialog, navigation, canDoWithout });
  latest.current = { t, dialog, navigation, canDoWithout };
  /** The phone's settings may have been changed when the user comes back from them. */
  const stopWaiting = useRef(() => {});
  useEffect(() => () => stopWaiting.current(), []);

  return useCallback(() => {
    const explain = async (): Promise<Verdict> => {
      if (phoneOS() === "ios") return verdictOf(await offerSettings());
      const { t, dialog } = latest.current;
      const isAccepted = await dialog.choose({
        title: t("bluetooth:PERMISSION_KYVO_TITLE"),
        body: t("bluetooth:PERMISSIONS_KYVO_BODY"),
        choices: [
          { label: t("bluetooth:PERMISSION_ACCEPT_BUTTON"), value: true },
          { label: t("bluetooth:PERMISSION_DENY_BUTTON"), value: false, altStyle: true, noBorder: true },
        ],
      });
      return verdictOf(isAccepted && ((await handlePermissions()) || (await offerSettings())));
    };
    const offerSettings = async () => {
      const { t, dialog } = latest.current;
      const isGranted = await dialog.show<boolean>((answer) => (
        <ModalContainer
          title={t("bluetooth:PERMISSIONS_REFUSED_TITLE")}
          description={t(`bluetooth:${phoneOS() === "ios" ? "BLUETOOTH" : "PERMISSIONS"}_REFUSED_BODY`)}
          buttons={[
            { label: t("CANCEL"), altStyle: true, callback: () => answer(false) },
            {
              label: t("bluetooth:PERMISSIONS_REFUSED_OPEN_SETTINGS"),
              callback: () => {
                stopWaiting.current();
                stopWaiting.current = appPresence.subscribe(async (state) => {
                  if (state === "active" && (await isAllowed())) answer(true);
                });
                links.openAppSettings();
              },
            },
          ]}
        />
      ));
      stopWaiting.current();
      return isGranted;
    };
    const decide = async (): Promise<Verdict> => {
      // Boards are found without the location, too. With it, the phone can name its Wi-Fi later.
      const verdict = (await handlePermissions(["location"])) ? "granted" : await explain();
      const { navigation, canDoWithout } = latest.current;
      if (verdict === "refused" && !canDoWithout && navigation.canGoBack()) navigation.goBack();
      return verdict;
    };

    asking.current ??= decide().finally(() => {
      asking.current = undefined;
    });
    return asking.current;
  }, []);
}

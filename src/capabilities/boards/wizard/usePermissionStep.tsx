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

/**
 * Resolves to whether the app may look for boards. Asks the user if need be; an iPhone asks by itself, and only once.
 */
async function handlePermissions(alsoWanted: Permission[] = []): Promise<boolean> {
  if (await isAllowed()) return true;
  if (phoneOS() === "ios") return false;
  const answers = await permissions.requestAll([...alsoWanted, ...boardPermissions]);
  return boardPermissions.every((permission) => answers[permission] === "granted");
}

/**
 * Returns a function that asks for the permissions that Bluetooth needs and, if they are refused, explains why and asks
 * once more. It resolves once the user has decided; calls made meanwhile share that answer. Whoever refuses leaves the
 * wizard, unless it has pages that need no Bluetooth. Whoever closes the question stays, and is asked again when a page
 * needs the answer.
 */
export function usePermissionStep(canDoWithout = false) {
  const { t } = useTranslation();
  const dialog = useDialog();
  const navigation = useNavigation();
  const asking = useRef<Promise<Verdict>>(undefined);
  const latest = useRef({ t, dialog, navigation, canDoWithout });
  latest.current = { t, dialog, navigation, canDoWithout };
  /** Stops waiting for a user who has gone to the phone's settings. */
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
      // Since Android 12, boards are found without the location, too. With it, the phone can name its Wi-Fi later.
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

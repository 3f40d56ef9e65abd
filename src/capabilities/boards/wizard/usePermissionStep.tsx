import { useNavigation } from "@react-navigation/native";
import { useCallback, useEffect, useRef } from "react";
import { useTranslation } from "react-i18next";
import { appState } from "@/platform/appState";
import { links } from "@/platform/links";
import { permissions } from "@/platform/permissions";
import type { Permission } from "@/platform/permissions/types";
import { phoneOS } from "@/platform/phoneOS";
import { ModalContainer } from "@/ui";
import { useGlobalModal } from "@/ui/modal/GlobalModalContext";

const needed = ["bluetooth-scan", "bluetooth-connect"] as const satisfies Permission[];

async function isAllowed(): Promise<boolean> {
  const answers = await Promise.all(needed.map((permission) => permissions.check(permission)));
  return answers.every(Boolean);
}

/** Whether the phone may look for boards, asked where it is not settled. Only Android has to be asked. */
async function handleAndroidPermissions(alsoWanted: Permission[] = []): Promise<boolean> {
  if (phoneOS() !== "android" || (await isAllowed())) return true;
  const answers = await permissions.requestAll([...alsoWanted, ...needed]);
  return needed.every((permission) => answers[permission] === "granted");
}

/**
 * Gives a function that asks for what Bluetooth needs and, when it is refused, explains why and asks once more. It
 * answers once the user has decided; who asks meanwhile waits for the same answer.
 */
export function usePermissionStep() {
  const { t } = useTranslation();
  const modal = useGlobalModal();
  const navigation = useNavigation();
  const asking = useRef<Promise<boolean>>(undefined);
  const latest = useRef({ t, modal, navigation });
  latest.current = { t, modal, navigation };
  /** The phone's settings may have been changed when the user comes back from them. */
  const stopWaiting = useRef(() => {});
  // Whoever has left the wizard by then has another card open, which must stay.
  useEffect(() => () => stopWaiting.current(), []);

  return useCallback(() => {
    const explain = () =>
      new Promise<boolean>((resolve) => {
        const { t, modal, navigation } = latest.current;
        const end = (isGranted: boolean) => {
          stopWaiting.current();
          latest.current.modal.close();
          resolve(isGranted);
        };
        const leave = () => {
          end(false);
          if (navigation.canGoBack()) navigation.goBack();
        };
        const showRefused = () =>
          modal.setContent(
            <ModalContainer
              title={t("bluetooth:PERMISSIONS_REFUSED_TITLE")}
              description={t("bluetooth:PERMISSIONS_REFUSED_BODY")}
              buttons={[
                { label: t("CANCEL"), altStyle: true, callback: leave },
                {
                  label: t("bluetooth:PERMISSIONS_REFUSED_OPEN_SETTINGS"),
                  callback: () => {
                    stopWaiting.current();
                    stopWaiting.current = appState.subscribe(async (state) => {
                      if (state === "active" && (await isAllowed())) end(true);
                    });
                    links.openAppSettings();
                  },
                },
              ]}
            />,
            { type: "centered" },
            leave,
          );
        modal.setContent(
          <ModalContainer
            title={t("bluetooth:PERMISSION_KYVO_TITLE")}
            description={t("bluetooth:PERMISSIONS_KYVO_BODY")}
            buttons={[
              {
                label: t("bluetooth:PERMISSION_ACCEPT_BUTTON"),
                callback: async () => ((await handleAndroidPermissions()) ? end(true) : showRefused()),
              },
              { label: t("bluetooth:PERMISSION_DENY_BUTTON"), altStyle: true, callback: leave },
            ]}
          />,
          { type: "centered" },
          () => resolve(false),
        );
        modal.open();
      });

    // Boards are found without the location, too. With it, the phone can name its Wi-Fi later.
    asking.current ??= handleAndroidPermissions(["location"])
      .then((isGranted) => isGranted || explain())
      .finally(() => {
        asking.current = undefined;
      });
    return asking.current;
  }, []);
}

import { useEffect, useEffectEvent, useSyncExternalStore } from "react";
import { useTranslation } from "react-i18next";
import { appPresence } from "@/platform/appPresence";
import { callActivity } from "@/platform/callActivity";
import { links } from "@/platform/links";
import { notifications } from "@/platform/notifications";
import { permissions } from "@/platform/permissions";
import { storage } from "@/platform/storage";
import { useNotificationPermission } from "@/shell/useNotificationPermission";
import { useAppSelector } from "@/store/hooks";
import { getObjectsByTypeName } from "@/store/selectors";
import { useDialog } from "@/ui";
import { untilPhoneHasAsked } from "./pushMessages";

const DOORS = "KavelaVDP,VDoorBell";
const ASKED = "fullScreenAsked";

/**
 * A locked phone shows visitors only if its user allows notifications, and some phones want a further permission for
 * the full screen. A user who has a door is asked for the missing permissions, until they decline or have been led to
 * the last of them.
 */
export function FullScreenQuestion() {
  const { t } = useTranslation("alerts");
  const dialog = useDialog();
  const hasDoor = useAppSelector((state) => getObjectsByTypeName(state, DOORS).length > 0);
  const { isAllowed } = useNotificationPermission();
  const isHeldBack = useSyncExternalStore(appPresence.subscribe, callActivity.isHeldBack);

  const ask = useEffectEvent(async (isHeldBack: boolean) => {
    await untilPhoneHasAsked;
    const canFillScreen = !isHeldBack && (await notifications.canFillScreen());
    if (canFillScreen || (await storage.get(ASKED))) return;
    // The phone's page lists many rights, so the question names those that are needed.
    const rights = isAllowed && isHeldBack ? ` ${t("FULL_SCREEN_RIGHTS")}` : "";
    const question = {
      title: t("FULL_SCREEN_TITLE"),
      body: t("FULL_SCREEN_BODY") + rights,
      yes: t("FULL_SCREEN_SETTINGS"),
    };
    const isWanted = await dialog.ask(question);
    const mayNotify = await permissions.check("notifications");
    if ((mayNotify && !isHeldBack) || !isWanted) await storage.set(ASKED, "yes");
    if (isWanted) await (mayNotify ? callActivity.openSettings() : links.openAppSettings());
  });
  // Whoever comes back after allowing one thing may still lack another.
  useEffect(() => {
    if (hasDoor && isAllowed !== undefined) ask(isHeldBack).catch(() => undefined);
  }, [hasDoor, isAllowed, isHeldBack]);
  return null;
}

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
import { phoneHasAsked } from "./pushMessages";

const DOORS = "KavelaVDP,VDoorBell";
const ASKED = "fullScreenAsked";

/**
 * A locked phone shows a visitor only where its user allows notifications, and some let him fill the screen only where that
 * is allowed, too. Whoever has a door is asked for what is missing, until he says no or has seen the last of it.
 */
export function FullScreenQuestion() {
  const { t } = useTranslation("alerts");
  const dialog = useDialog();
  const hasDoor = useAppSelector((state) => getObjectsByTypeName(state, DOORS).length > 0);
  const { isAllowed } = useNotificationPermission();
  const isHeldBack = useSyncExternalStore(appPresence.subscribe, callActivity.isHeldBack);

  const ask = useEffectEvent(async (isHeldBack: boolean) => {
    await phoneHasAsked;
    const canFillScreen = !isHeldBack && (await notifications.canFillScreen());
    if (canFillScreen || (await storage.get(ASKED))) return;
    // That page lists many rights: the question names those that it takes.
    const rights = isAllowed && isHeldBack ? ` ${t("FULL_SCREEN_RIGHTS")}` : "";
    const question = {
      title: t("FULL_SCREEN_TITLE"),
      body: t("FULL_SCREEN_BODY") + rights,
      yes: t("FULL_SCREEN_SETTINGS"),
    };
    const isWanted = await dialog.ask(question);
    const isHeard = await permissions.check("notifications");
    if ((isHeard && !isHeldBack) || !isWanted) await storage.set(ASKED, "yes");
    if (isWanted) await (isHeard ? callActivity.openSettings() : links.openAppSettings());
  });
  // Who comes back with something allowed may still lack the rest.
  useEffect(() => {
    if (hasDoor && isAllowed !== undefined) ask(isHeldBack).catch(() => undefined);
  }, [hasDoor, isAllowed, isHeldBack]);
  return null;
}

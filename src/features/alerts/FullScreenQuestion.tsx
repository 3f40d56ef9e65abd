import { useEffect, useEffectEvent } from "react";
import { useTranslation } from "react-i18next";
import { callActivity } from "@/platform/callActivity";
import { notifications } from "@/platform/notifications";
import { storage } from "@/platform/storage";
import { useAppSelector } from "@/store/hooks";
import { getObjectsByTypeName } from "@/store/selectors";
import { useDialog } from "@/ui";

const DOORS = "KavelaVDP,VDoorBell";
const ASKED = "fullScreenAsked";

/** Newer phones let a visitor fill the locked screen only where the user allows it. Whoever has a door is asked once. */
export function FullScreenQuestion() {
  const { t } = useTranslation("alerts");
  const dialog = useDialog();
  const hasDoor = useAppSelector((state) => getObjectsByTypeName(state, DOORS).length > 0);

  const ask = useEffectEvent(async () => {
    if ((await notifications.canFillScreen()) || (await storage.get(ASKED))) return;
    const question = {
      title: t("FULL_SCREEN_TITLE"),
      body: t("FULL_SCREEN_BODY"),
      yes: t("FULL_SCREEN_SETTINGS"),
    };
    const isWanted = await dialog.ask(question);
    await storage.set(ASKED, "yes");
    if (isWanted) callActivity.openSettings();
  });
  useEffect(() => {
    if (hasDoor) ask().catch(() => undefined);
  }, [hasDoor]);
  return null;
}

import { useEffect } from "react";
import { useTranslation } from "react-i18next";
import { appPresence } from "@/platform/appPresence";
import { callActivity } from "@/platform/callActivity";
import { notifications } from "@/platform/notifications";
import type { LocalNotification } from "@/platform/notifications/types";
import type { AnyId } from "@/records/types";
import { useAppSelector } from "@/store/hooks";
import { getObjectById } from "@/store/selectors";
import { callChannel } from "./callChannel";
import type { CallState } from "./DoorCall";

/** What the call uses while another app is in front. The phone refuses whatever the user hasn't allowed. */
function usesOf({ local }: CallState): LocalNotification["keepsGoing"] {
  const microphone = local?.getAudioTracks().length ? ["microphone" as const] : [];
  const camera = local?.getVideoTracks().length ? ["camera" as const] : [];
  return ["sound", ...microphone, ...camera];
}

/** Shows a notification that leads back to the call, which goes on while another app is in front. */
export function useFindableCall(itemId: AnyId, state: CallState | undefined) {
  const { t } = useTranslation("doorCalls");
  const title = useAppSelector((store) => getObjectById(store, itemId)?.name) ?? "Kyvo";
  const body = t("CALL_GOES_ON");
  const isGoingOn = state !== undefined && !state.end;
  const keepsGoing = state && usesOf(state);

  // biome-ignore lint/correctness/useExhaustiveDependencies: a call keeps what it began with.
  useEffect(() => {
    if (!isGoingOn) return;
    const id = `call-${itemId}`;
    let isShown = false;
    const show = async () => {
      // Once the app is out of sight, the phone no longer lets it keep the microphone.
      if (isShown || appPresence.current() !== "active") return;
      isShown = true;
      const opensCall = callActivity.isInFront();
      await notifications.display({
        id,
        channel: callChannel(),
        title,
        body,
        keepsGoing,
        opensCall,
        isQuiet: true,
      });
      if (!isShown) await notifications.cancel(id);
    };
    const showQuietly = () => show().catch(() => undefined);
    showQuietly();
    const stop = appPresence.subscribe(showQuietly);
    return () => {
      stop();
      if (isShown) notifications.cancel(id).catch(() => undefined);
      isShown = false;
    };
  }, [isGoingOn, itemId]);
}

import { useEffect, useEffectEvent, useLayoutEffect, useRef, useState } from "react";
import {
  type CallPayload,
  callPayloadOf,
  farewellsSent,
  hangUp,
  hasCall,
  type IncomingCall,
  isInCall,
  type Ring,
} from "@/capabilities/doorCalls";
import { useLoadedRecord } from "@/capabilities/doorCalls/pages";
import { Api } from "@/cloud/Api";
import { whenAccountEnds } from "@/cloud/session/signOuts";
import { appState as phone } from "@/platform/appState";
import { backButton } from "@/platform/backButton";
import { callActivity } from "@/platform/callActivity";
import type { LocalNotification } from "@/platform/notifications/types";
import { deleteVdpNotification } from "@/store/actions";
import { appState, appStore } from "@/store/appStore";
import { useAppSelector } from "@/store/hooks";
import { getPushNotificationVdp } from "@/store/selectors";
import { touched, useIsHeld } from "@/ui";
import { SETTLING } from "../kinds/followUser";
import {
  answerRing,
  dropRing,
  isOver,
  isSameRing,
  patienceOf,
  refuseRing,
  subscribeToRingEnds,
  waitingRings,
} from "../kinds/rings";
import { listenInForeground } from "../pushMessages";

/** That of the notification whose full-screen action opened this window. */
function readRing(): Ring {
  const shown = (appState().notificationPush.forFullScreen || {}) as LocalNotification;
  const accepting = shown.actions?.find(({ data }) => data?.objectId)?.data;
  const { picture, title } = shown;
  return { ...accepting, ...callPayloadOf({ ...shown } as CallPayload), title, picture };
}

const isInSight = () => phone.current() === "active" && callActivity.isInFront();

interface Shown {
  ring: Ring;
  isAnswered?: boolean;
  hasEnded?: boolean;
}

/** Who rings over the whole screen, one after the other. The window closes with its last call. */
export function useIncomingCall() {
  const [{ ring, isAnswered = false, hasEnded = false }, show] = useState<Shown>(() => ({
    ring: readRing(),
  }));
  const door = useLoadedRecord(ring.objectId);
  const isTouched = useIsHeld(touched);
  // What is over has no page any more: a second press on it must not reach the next visitor. Only a finger that is
  // opening the door may finish first.
  const hasPage = !hasEnded || isTouched;
  const isClosing = useRef(false);

  const close = () => {
    if (isClosing.current) return;
    isClosing.current = true;
    callActivity.finish();
  };

  /** Until Android has taken the window away, it still hears who rings next. */
  const take = (next: Ring) => {
    if (!isClosing.current) show({ ring: next });
  };

  const leaveRing = () => show({ ring, isAnswered, hasEnded: true });

  const sayFarewell = () => {
    if (ring.objectId === undefined || hasEnded) return;
    refuseRing(ring);
    hangUp(ring.objectId);
  };

  const end = () => {
    sayFarewell();
    leaveRing();
  };

  const answer = () => {
    if (hasEnded) return;
    answerRing(ring);
    show({ ring, isAnswered: true });
  };

  /** Leaves this call for a visitor at another door. */
  const changeTo = (other: Ring) => {
    sayFarewell();
    answerRing(other);
    show({ ring: other, isAnswered: true });
  };

  const onEnded: IncomingCall["onEnded"] = (how) => {
    if (!isInSight()) close();
    else if (how === "by-door") leaveRing();
  };

  const goOn = useEffectEvent(() => {
    const [next] = waitingRings();
    if (next) take(next);
    else close();
  });
  useEffect(() => {
    if (hasPage) return;
    let isLast = true;
    // Out of sight the phone may cut off what is still to be said to the door.
    const isSaid = ring.objectId === undefined ? Promise.resolve() : farewellsSent(ring.objectId);
    isSaid.then(() => isLast && goOn());
    return () => {
      isLast = false;
    };
  }, [ring, hasPage]);

  // The last ring is the one that is shown, once no finger is on the page: a slide would open the other door. While the
  // user speaks to somebody, it asks. The app's own window has it while that one is in front.
  const newest = (useAppSelector(getPushNotificationVdp) || undefined)?.message as CallPayload | undefined;
  const isTalking = isAnswered && isInCall(ring.objectId);
  const followNewest = useEffectEvent(() => {
    const [last] = waitingRings();
    const isNews = newest && last && isSameRing(last, newest);
    if (isNews && !isTalking && !isTouched && !hasEnded && callActivity.isInFront()) take(newest);
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: told of each change.
  useEffect(() => followNewest(), [newest, isTalking, isTouched]);

  const takeUp = useEffectEvent(() => {
    const next = readRing();
    if (next.objectId !== undefined) take(next);
    // The ring that opened it is over already. One that is shown still rings on.
    else if (isAnswered && !hasCall(ring.objectId)) close();
  });
  const followSight = useEffectEvent(() => {
    if (!isInSight() && !(isAnswered && hasCall(ring.objectId))) close();
  });
  const closeAtOnce = useEffectEvent(() => close());
  const leave = useEffectEvent(() => {
    // The phone took the window away.
    if (!isClosing.current) sayFarewell();
  });

  const leaveOnBack = useEffectEvent(() => {
    // The listeners of the app's own window hear the button, too, while that window lies below.
    if (!callActivity.isInFront()) return false;
    end();
    return true;
  });
  // Before the effects of the call's page, which may take the back button over.
  useLayoutEffect(() => backButton.subscribe(() => leaveOnBack()), []);

  useEffect(() => {
    listenInForeground();
    Api.startWs();
    const stops = [
      whenAccountEnds(() => closeAtOnce()),
      callActivity.onReopened(() => takeUp()),
      phone.subscribe(() => callActivity.wait(SETTLING).then(() => followSight())),
    ];
    return () => {
      for (const stop of stops) stop();
      leave();
    };
  }, []);

  // biome-ignore lint/correctness/useExhaustiveDependencies: each ring that is shown here leaves the app's own window.
  useEffect(() => {
    appStore().dispatch(deleteVdpNotification());
  }, [ring]);

  const followRing = useEffectEvent(() => {
    const isGone = ring.objectId === undefined || isOver(ring);
    if (isGone) leaveRing();
    return isGone;
  });
  useEffect(() => {
    // It may have ended while the phone was still opening this window.
    if (isAnswered || hasEnded || followRing()) return;
    const timer = setTimeout(dropRing, patienceOf(ring), ring);
    const stop = subscribeToRingEnds(() => followRing());
    return () => {
      clearTimeout(timer);
      stop();
    };
  }, [ring, isAnswered, hasEnded]);

  return {
    ring,
    door,
    isAnswered,
    isOver: !hasPage,
    answer,
    end,
    onEnded,
    otherRing: isTalking ? newest : undefined,
    changeTo,
  };
}

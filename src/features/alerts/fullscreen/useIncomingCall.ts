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
import { appState as phone } from "@/platform/appState";
import { backButton } from "@/platform/backButton";
import { callActivity } from "@/platform/callActivity";
import type { LocalNotification } from "@/platform/notifications/types";
import { deleteVdpNotification } from "@/store/actions";
import { appState, appStore } from "@/store/appStore";
import { useAppSelector } from "@/store/hooks";
import { getPushNotificationVdp } from "@/store/selectors";
import { DOUBLE_PRESS, SETTLING } from "../kinds/followUser";
import {
  answerRing,
  dropRing,
  isOver,
  isSameRing,
  patienceOf,
  refuseRing,
  ringNotificationId,
  subscribeToRingEnds,
  waitingRings,
} from "../kinds/rings";
import { listenInForeground } from "../pushMessages";
import { takeFromTray } from "../tray";

/** That of the notification whose full-screen action opened this window. */
function readRing(): Ring {
  const shown = (appState().notificationPush.forFullScreen || {}) as LocalNotification;
  const accepting = shown.actions?.find(({ data }) => data?.objectId)?.data;
  const { picture, title } = shown;
  return { ...accepting, ...callPayloadOf({ ...shown } as CallPayload), title, picture };
}

const isInSight = () => phone.current() === "active" && callActivity.isInFront();

/** Who rings over the whole screen, one after the other. The window closes with its last call. */
export function useIncomingCall() {
  const [{ ring, isAnswered }, show] = useState(() => ({ ring: readRing(), isAnswered: false }));
  const door = useLoadedRecord(ring.objectId);
  const current = useRef(ring);
  current.current = ring;
  /** The last one that was ended here: further presses on its page are meant for nobody. */
  const ended = useRef<Ring>(undefined);
  const isClosing = useRef(false);

  const close = () => {
    if (isClosing.current) return;
    isClosing.current = true;
    callActivity.finish();
  };

  /** Until Android has taken the window away, it still hears who rings next. */
  const take = (next: Ring) => {
    if (!isClosing.current) show({ ring: next, isAnswered: false });
  };

  const goOn = () => {
    const [next] = waitingRings();
    if (next) take(next);
    else close();
  };

  const sayFarewell = async () => {
    const { objectId } = ring;
    if (objectId === undefined || ended.current === ring) return;
    ended.current = ring;
    refuseRing(ring);
    hangUp(objectId);
    await farewellsSent(objectId);
  };

  const end = async () => {
    if (ended.current === ring) return;
    show({ ring, isAnswered: false });
    await Promise.all([sayFarewell(), waitingRings().length > 0 && callActivity.wait(DOUBLE_PRESS)]);
    if (current.current === ring) goOn();
  };

  const answer = () => {
    if (ended.current === ring) return;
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
    else if (how === "by-door") goOn();
  };

  // The last ring is the one that is shown; while the user speaks to somebody, it asks. The app's own window has it
  // while that one is in front.
  const newest = (useAppSelector(getPushNotificationVdp) || undefined)?.message as CallPayload | undefined;
  const isTalking = isAnswered && isInCall(ring.objectId);
  const takeNewest = useEffectEvent(take);
  useEffect(() => {
    const [last] = waitingRings();
    const isNews = newest && last && isSameRing(last, newest);
    if (isNews && !isTalking && callActivity.isInFront()) takeNewest(newest);
  }, [newest, isTalking]);

  const takeUp = useEffectEvent(() => {
    const next = readRing();
    if (next.objectId !== undefined) take(next);
    // The ring that opened it is over already. One that is shown still rings on.
    else if (isAnswered && !hasCall(ring.objectId)) close();
  });
  const followSight = useEffectEvent(() => {
    if (!isInSight() && !(isAnswered && hasCall(ring.objectId))) close();
  });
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
      callActivity.onReopened(() => takeUp()),
      phone.subscribe(() => callActivity.wait(SETTLING).then(() => followSight())),
    ];
    return () => {
      for (const stop of stops) stop();
      leave();
    };
  }, []);

  useEffect(() => {
    appStore().dispatch(deleteVdpNotification());
    takeFromTray(ringNotificationId(ring.objectId));
  }, [ring]);

  const followRing = useEffectEvent(() => {
    const isGone = ring.objectId === undefined || isOver(ring);
    if (isGone && ended.current !== ring) goOn();
    return isGone;
  });
  const giveUp = useEffectEvent(() => {
    dropRing(ring);
    goOn();
  });
  useEffect(() => {
    // It may have ended while the phone was still opening this window.
    if (isAnswered || followRing()) return;
    const timer = setTimeout(() => giveUp(), patienceOf(ring));
    const stop = subscribeToRingEnds(() => followRing());
    return () => {
      clearTimeout(timer);
      stop();
    };
  }, [ring, isAnswered]);

  return {
    ring,
    door,
    isAnswered,
    answer,
    end,
    onEnded,
    otherRing: isTalking ? newest : undefined,
    changeTo,
  };
}

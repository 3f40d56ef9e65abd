import { useEffect, useLayoutEffect, useRef, useState } from "react";
import {
  type CallPayload,
  callPayloadOf,
  farewellsSent,
  hangUp,
  RING_TIME,
  type Ring,
} from "@/capabilities/doorCalls";
import { useLoadedRecord } from "@/capabilities/doorCalls/pages";
import { Api } from "@/cloud/Api";
import { backButton } from "@/platform/backButton";
import { callActivity } from "@/platform/callActivity";
import type { LocalNotification } from "@/platform/notifications/types";
import { deleteVdpNotification } from "@/store/actions";
import { appState, appStore } from "@/store/appStore";
import { useAppSelector } from "@/store/hooks";
import { getPushNotificationVdp } from "@/store/selectors";
import { isOver as hasEnded, isSameRing, refuseRing, subscribeToRingEnds } from "../kinds/rings";
import { listenInForeground } from "../pushMessages";
import { takeFromTray } from "../tray";

/** The notification whose full-screen action opened this window. */
function readRing(): { ring: Ring; notificationId?: string } {
  const shown = (appState().notificationPush.forFullScreen || {}) as LocalNotification;
  const accepting = shown.actions?.find(({ data }) => data?.objectId)?.data;
  const { picture, title } = shown;
  const ring = { ...accepting, ...callPayloadOf({ ...shown } as CallPayload), title, picture };
  return { ring, notificationId: shown.id };
}

/** The listeners of the app's own window hear the back button, too, while that window lies below. */
function leaveOnBack() {
  if (!callActivity.isInFront()) return false;
  callActivity.finish();
  return true;
}

/** A ring that fills the screen, until it is answered, refused, or over without this phone. */
export function useIncomingCall() {
  const [{ ring: firstRing, notificationId }] = useState(readRing);
  const [ring, setRing] = useState(firstRing);
  const [isAnswered, setAnswered] = useState(false);
  const door = useLoadedRecord(ring.objectId);
  /** Whoever ends the call first decides what the door is told. */
  const isOver = useRef(false);

  const leaveQuietly = () => {
    if (isOver.current) return;
    isOver.current = true;
    setAnswered(false);
    callActivity.finish();
  };

  const sayFarewell = async () => {
    const { objectId } = ring;
    if (objectId === undefined) return;
    refuseRing(ring);
    hangUp(objectId);
    await farewellsSent(objectId);
  };

  const end = async () => {
    if (isOver.current) return;
    isOver.current = true;
    setAnswered(false);
    await sayFarewell();
    callActivity.finish();
  };

  const actions = useRef({ leaveQuietly, sayFarewell });
  actions.current = { leaveQuietly, sayFarewell };

  /** Leaves this call for a visitor at another door. */
  const changeTo = (other: Ring) => {
    sayFarewell();
    setRing(other);
  };

  // The newest ring is the one that is shown. During a call only a visitor at another door is news.
  const newest = useAppSelector(getPushNotificationVdp) || undefined;
  const isSameDoor = Number(newest?.message.objectId) === Number(ring.objectId);
  useEffect(() => {
    if (!newest || (isAnswered && !isSameDoor)) return;
    appStore().dispatch(deleteVdpNotification());
    if (!isAnswered) setRing(({ title }) => ({ ...(newest.message as CallPayload), title }));
  }, [newest, isSameDoor, isAnswered]);

  // Before the effects of the call's page, which may take the back button over.
  useLayoutEffect(() => backButton.subscribe(leaveOnBack), []);

  useEffect(() => {
    listenInForeground();
    Api.startWs();
    appStore().dispatch(deleteVdpNotification());
    if (notificationId) takeFromTray(notificationId);
    return () => {
      // The back button, or the phone, took the window away.
      if (!isOver.current) actions.current.sayFarewell();
    };
  }, [notificationId]);

  useEffect(() => {
    if (isAnswered) return;
    // It may have ended while the phone was still opening this window.
    if (ring.objectId === undefined || hasEnded(ring)) return actions.current.leaveQuietly();
    const timer = setTimeout(() => actions.current.leaveQuietly(), RING_TIME);
    const stop = subscribeToRingEnds((ended) => {
      if (isSameRing(ring, ended)) actions.current.leaveQuietly();
    });
    return () => {
      clearTimeout(timer);
      stop();
    };
  }, [ring, isAnswered]);

  return {
    ring,
    door,
    isAnswered,
    answer: () => setAnswered(!isOver.current),
    end,
    leaveQuietly,
    otherRing: isAnswered && !isSameDoor ? newest : undefined,
    changeTo,
  };
}

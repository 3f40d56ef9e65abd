import { useEffect, useEffectEvent, useState } from "react";
import {
  farewellsSent,
  hangUp,
  hasOpenCall,
  type IncomingCall,
  isUserInCall,
  mayHangUp,
  type Ring,
} from "@/capabilities/doorCalls";
import { useLoadedRecord } from "@/capabilities/doorCalls/pages";
import { Api } from "@/cloud/Api";
import { callActivity } from "@/platform/callActivity";
import { touched, useIsHeld } from "@/ui";
import { useRingOnScreen } from "../kinds/followUser";
import {
  answerRing,
  findRingToAnswer,
  refuseRing,
  takeRingFromTray,
  useRings,
  waitingRings,
} from "../kinds/rings";
import { listenInForeground } from "../pushMessages";
import { isInSight, useCallWindow } from "./useCallWindow";

interface Shown {
  ring: Ring;
  isAnswered?: boolean;
  /** Only for an answered call: a ring has ended as soon as its visitor no longer waits. */
  hasEnded?: boolean;
}

/** The visitors who ring over the whole screen, one after the other. The window closes after the last of them. */
export function useIncomingCall() {
  const ringToAnswer = useRings(findRingToAnswer);
  const [{ ring, isAnswered = false, hasEnded = false }, show] = useState<Shown>({
    ring: ringToAnswer ?? {},
  });
  const isRinging = useRings(() => waitingRings().includes(ring));
  const isOver = isAnswered ? hasEnded : !isRinging;
  const door = useLoadedRecord(ring.objectId);
  const isTouched = useIsHeld(touched);
  // A call that is over loses its page at once: a second press on it must not reach the next visitor. Only a finger
  // that is still on the page, perhaps to open the door, may finish first.
  const hasPage = !isOver || isTouched;
  useRingOnScreen(isRinging ? ring : undefined);

  const sayFarewell = () => {
    if (ring.objectId === undefined || isOver) return;
    if (isAnswered && !mayHangUp(ring.objectId)) return;
    refuseRing(ring);
    hangUp(ring.objectId);
  };

  const end = () => {
    sayFarewell();
    show({ ring, isAnswered, hasEnded: true });
  };

  const { close, isClosing } = useCallWindow({
    onBack: end,
    onTaken: sayFarewell,
    onReopened() {
      const next = findRingToAnswer();
      if (next) take(next);
    },
    onLeft(hasSettled) {
      // After an answered call, the window closes at once: a phone that goes dark may sleep before the windows have
      // settled.
      if (isAnswered ? hasOpenCall(ring.objectId) : !hasSettled) return;
      // Removes the old notification, so that a ring that goes on gets a new one, with sound.
      if (isRinging) takeRingFromTray(ring);
      close();
    },
  });

  /** Shows the next ring, unless the window is closing: it hears of new rings until Android has taken it away. */
  const take = (next: Ring) => {
    if (!isClosing()) show({ ring: next });
  };

  const answer = () => {
    if (isOver) return;
    show({ ring, isAnswered: true });
    answerRing(ring);
  };

  /** Leaves this call for a visitor at another door. */
  const changeTo = (other: Ring) => {
    sayFarewell();
    show({ ring: other, isAnswered: true });
    answerRing(other);
  };

  const onEnded: IncomingCall["onEnded"] = (how) => {
    if (!isInSight()) close();
    else if (how === "by-door") show({ ring, isAnswered, hasEnded: true });
  };

  const goOn = useEffectEvent(() => {
    const next = findRingToAnswer();
    if (next) take(next);
    else close();
  });
  useEffect(() => {
    if (hasPage) return;
    let isLast = true;
    // Waits until the door has been told of the call's end: out of sight, the phone may no longer send that message.
    const farewells = ring.objectId === undefined ? Promise.resolve() : farewellsSent(ring.objectId);
    farewells.then(() => isLast && goOn());
    return () => {
      isLast = false;
    };
  }, [ring, hasPage]);

  // Shows the newest visitor once no finger is on the page: a slide would otherwise open the wrong door. During a call,
  // a banner announces the visitor instead. While the app's own window is in front, that window shows the visitor.
  const isTalking = isAnswered && isUserInCall(ring.objectId);
  const isFree = !isTalking && !isTouched && !isOver;
  const follow = useEffectEvent((next: Ring) => callActivity.isInFront() && take(next));
  useEffect(() => {
    if (isFree && ringToAnswer && ringToAnswer !== ring) follow(ringToAnswer);
  }, [isFree, ringToAnswer, ring]);

  useEffect(() => {
    listenInForeground();
    Api.startWs();
  }, []);

  return {
    ring,
    door,
    isAnswered,
    hasPage,
    answer,
    end,
    onEnded,
    otherRing: isTalking ? ringToAnswer : undefined,
    changeTo,
  };
}

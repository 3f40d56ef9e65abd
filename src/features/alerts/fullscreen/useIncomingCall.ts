import { useEffect, useEffectEvent, useLayoutEffect, useRef, useState } from "react";
import {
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
import { touched, useIsHeld } from "@/ui";
import { SETTLING, useRingOnScreen } from "../kinds/followUser";
import { answerRing, askedRing, refuseRing, takeRingFromTray, useRings, waitingRings } from "../kinds/rings";
import { listenInForeground } from "../pushMessages";

const isInSight = () => phone.current() === "active" && callActivity.isInFront();

interface Shown {
  ring: Ring;
  isAnswered?: boolean;
  /** An answered call is over. A ring is as soon as nobody waits any longer. */
  hasEnded?: boolean;
}

/** Who rings over the whole screen, one after the other. The window closes with its last call. */
export function useIncomingCall() {
  const asked = useRings(askedRing);
  const [{ ring, isAnswered = false, hasEnded = false }, show] = useState<Shown>({ ring: asked ?? {} });
  const isRinging = useRings(() => waitingRings().includes(ring));
  const isOver = isAnswered ? hasEnded : !isRinging;
  const door = useLoadedRecord(ring.objectId);
  const isTouched = useIsHeld(touched);
  // What is over has no page any more: a second press on it must not reach the next visitor. Only a finger that is
  // opening the door may finish first.
  const hasPage = !isOver || isTouched;
  const isClosing = useRef(false);
  useRingOnScreen(isRinging ? ring : undefined);

  const close = () => {
    if (isClosing.current) return;
    isClosing.current = true;
    callActivity.finish();
  };

  /** Until Android has taken the window away, it still hears who rings next. */
  const take = (next: Ring) => {
    if (!isClosing.current) show({ ring: next });
  };

  const sayFarewell = () => {
    if (ring.objectId === undefined || isOver) return;
    refuseRing(ring);
    hangUp(ring.objectId);
  };

  const end = () => {
    sayFarewell();
    show({ ring, isAnswered, hasEnded: true });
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
    const next = askedRing();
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
  const isTalking = isAnswered && isInCall(ring.objectId);
  const isFree = !isTalking && !isTouched && !isOver;
  const follow = useEffectEvent((next: Ring) => callActivity.isInFront() && take(next));
  useEffect(() => {
    if (isFree && asked && asked !== ring) follow(asked);
  }, [isFree, asked, ring]);

  /** Android uses the window of a call that was left once more. */
  const takeUp = useEffectEvent(() => {
    const next = askedRing();
    if (next) take(next);
  });
  const leaveUnseen = useEffectEvent((hasSettled: boolean) => {
    // A call that has ended waits for nothing: a phone that goes dark may sleep before the windows have settled.
    const isLeft = !isInSight() && (hasSettled || isAnswered);
    if (!isLeft || (isAnswered && hasCall(ring.objectId))) return;
    // Who still rings is heard once more, among the phone's notifications.
    if (isRinging) takeRingFromTray(ring);
    close();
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
    const followSight = () => {
      leaveUnseen(false);
      callActivity.wait(SETTLING).then(() => leaveUnseen(true));
    };
    const stops = [
      whenAccountEnds(() => closeAtOnce()),
      callActivity.onReopened(() => takeUp()),
      phone.subscribe(followSight),
    ];
    return () => {
      for (const stop of stops) stop();
      leave();
    };
  }, []);

  return {
    ring,
    door,
    isAnswered,
    isOver: !hasPage,
    answer,
    end,
    onEnded,
    otherRing: isTalking ? asked : undefined,
    changeTo,
  };
}

import { useNavigation } from "@react-navigation/native";
import { useEffect, useEffectEvent, useRef, useState } from "react";
import { useTranslation } from "react-i18next";
import { type CallRouteParams, decline, mayHangUp } from "@/capabilities/doorCalls";
import type { CallEnd, CallViewHandle } from "@/capabilities/doorCalls/pages";
import type { DetailsProps } from "@/device/contract";
import { showToast } from "@/platform/toasts";
import type { Navigation } from "@/shell/navigation/routes";
import { cloudNow } from "@/timing";
import { type Stage, stageOfRing } from "./ringStage";

type PageProps = Pick<DetailsProps, "itemId" | "navParams" | "showHeader">;

/** The stages of a call on the page of a door phone: from the ring, or the press on "See who is there", to the end. */
export function useDoorPhonePage({ itemId, navParams = {}, showHeader }: PageProps) {
  const { t } = useTranslation("doorCalls");
  const navigation = useNavigation<Navigation>();
  const ring = navParams as Partial<CallRouteParams>;
  const call = useRef<CallViewHandle>(null);
  const [stage, setStage] = useState<Stage>(() => stageOfRing(ring, cloudNow()));
  const [isOffered, setOffered] = useState(false);
  const [isSeen, setSeen] = useState(false);

  const enter = (next: Stage) => {
    setStage(next);
    setOffered(false);
    setSeen(false);
  };
  const followRing = useEffectEvent(() => {
    const next = stageOfRing(ring, cloudNow());
    enter(next);
    // A call that was answered inside the app keeps the header, for the way back.
    showHeader?.(!(ring.origin && (next === "live" || next === "incoming")));
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: runs once for each ring that opens this page.
  useEffect(() => followRing(), [ring.ring, ring.origin, ring.sentTime]);

  const close = () => {
    enter("idle");
    showHeader?.(true);
    // The ring would otherwise be answered once more when the user comes back to the page.
    navigation.setParams({ ring: false });
  };
  return {
    stage,
    ring,
    call,
    /** The app has called the door, whose controls work from then on. */
    isOffered,
    onOffer: () => setOffered(true),
    /** The door's live picture is there. */
    isSeen,
    onPicture: setSeen,
    start: () => {
      enter("live");
      showHeader?.(true);
    },
    hangUp: () => {
      // If the call has already ended, only its page closes: the door may be talking to another phone.
      const isGoingOn = stage === "incoming" || mayHangUp(itemId);
      call.current?.hangUp();
      if (isGoingOn) decline(itemId);
      close();
    },
    onEnded: (how: CallEnd) => {
      setOffered(false);
      if (how !== "by-door") return;
      showToast(t("CALL_ENDED"), { position: "top" });
      close();
    },
    closeNotice: close,
  };
}

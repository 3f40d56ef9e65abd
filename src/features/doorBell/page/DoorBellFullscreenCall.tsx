import { useEffect } from "react";
import type { IncomingCall } from "@/capabilities/doorCalls";
import { RingingCall, useIsLandscape, useLoadedRecord } from "@/capabilities/doorCalls/pages";
import { defaultDoorBellPhoto } from "@/icons";
import { readBell } from "../bellData";
import { useBellPicture } from "../bellPicture";
import { QrCallView } from "./QrCallView";

/** A door bell that rings over the whole screen: both sides see each other, and its gate can be opened. */
export function DoorBellFullscreenCall({ call }: { call: IncomingCall }) {
  const { ring, door, isAnswered, answer, end, onEnded } = call;
  const itemId = Number(ring.objectId);
  const isLandscape = useIsLandscape();
  const { gateId, gatePresent } = readBell(door);
  // Loads the gate's record, because the slide that opens the gate shows its state.
  useLoadedRecord(gatePresent ? gateId : undefined);
  const { image = defaultDoorBellPhoto, getImage } = useBellPicture(itemId);
  const picture = ring.picture ? { uri: ring.picture } : image;
  useEffect(() => {
    if (!ring.picture) getImage();
  }, [ring.picture, getImage]);

  if (!isAnswered) return <RingingCall call={call} picture={picture} onAnswer={answer} />;
  const bell = {
    itemId,
    image: picture,
    gateId,
    gatePresent,
    // The gate is offered even if it seems offline: somebody waits in front of it.
    gateConnected: true,
  };
  return <QrCallView bell={bell} message={ring} isLandscape={isLandscape} onEnd={end} onEnded={onEnded} />;
}

import { useEffect, useRef } from "react";
import type { FilmView } from "./types";

const fill = { position: "absolute", inset: 0, width: "100%", height: "100%", objectFit: "contain" } as const;

export const Film: FilmView = ({ address, isPlaying, onEnd, onFail }) => {
  const video = useRef<HTMLVideoElement>(null);
  useEffect(() => {
    // `onError` reports a film that can't play. A pause before the first picture also rejects here, and is no fault.
    if (isPlaying) video.current?.play().catch(() => undefined);
    else video.current?.pause();
  }, [isPlaying]);
  return (
    // biome-ignore lint/a11y/useMediaCaption: what visitors say at a door has no captions.
    <video
      ref={video}
      src={address}
      playsInline
      disablePictureInPicture
      onEnded={onEnd}
      onError={onFail}
      data-testid="film"
      style={fill}
    />
  );
};

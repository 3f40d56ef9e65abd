import { useEventListener } from "expo";
import { useVideoPlayer, VideoView } from "expo-video";
import { type ComponentProps, useEffect, useRef } from "react";
import { StyleSheet } from "react-native";
import type { FilmView } from "./types";

export const Film: FilmView = ({ address, isPlaying, onEnd, onFail }) => {
  const player = useVideoPlayer(address);
  const isOver = useRef(false);
  useEventListener(player, "playToEnd", () => {
    isOver.current = true;
    onEnd();
  });
  useEventListener(player, "statusChange", ({ status }) => {
    if (status === "error") onFail();
  });
  useEffect(() => {
    if (!isPlaying) {
      player.pause();
      return;
    }
    if (isOver.current) player.replay();
    isOver.current = false;
    player.play();
  }, [player, isPlaying]);
  return (
    <VideoView
      // By its types, the view wants a player that is both a browser's and a phone's.
      player={player as ComponentProps<typeof VideoView>["player"]}
      nativeControls={false}
      contentFit="contain"
      style={StyleSheet.absoluteFill}
    />
  );
};

import type { SharedValue } from "react-native-reanimated";

/** An animation in the Lottie JSON format. */
export interface AnimationDocument {
  v: string;
  /** Generator, author, key words, description and theme colour. */
  meta: Record<"g" | "a" | "k" | "d" | "tc", string>;
  /** Frames a second. */
  fr: number;
  ip: number;
  op: number;
  w: number;
  h: number;
  nm: string;
  ddd: 0 | 1;
  assets: readonly object[];
  layers: readonly object[];
  markers: readonly object[];
}

export interface AnimationPlayerProps {
  source: AnimationDocument;
  autoPlay?: boolean;
  loop?: boolean;
  /** Shows the frame at this share of the animation, from 0 to 1, in place of playing it. */
  progress?: number | SharedValue<number>;
}

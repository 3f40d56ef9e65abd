import { Illustration, type IllustrationName } from "@/icons";

interface RImageProps {
  /** From 1 to 5. */
  rating?: number;
  isGreat?: boolean;
}

function pictureOf(rating: number, isGreat?: boolean): IllustrationName | undefined {
  if (isGreat) return "ratingGreat";
  if ([1, 2, 3].includes(rating)) return "ratingLow";
  return [4, 5].includes(rating) ? "ratingHigh" : undefined;
}

export function RImage({ rating = 2, isGreat }: RImageProps) {
  const name = pictureOf(rating, isGreat);
  return name ? <Illustration name={name} /> : null;
}

/** What a board's word says of an order. Nothing where it speaks of something else. */
type OrderWord = "underWay" | "ended" | undefined;

type OrderState =
  | "waiting"
  | "underWay"
  /** The board says how. */
  | "ended"
  /** It is over, and the board doesn't say how: that is to be found out. */
  | "over"
  | "neverBegun";

interface Patience {
  /** Words about something else after which an order won't begin any more. */
  toBegin: number;
  /** The same after which one that was under way is over. */
  toEnd?: number;
}

/**
 * Tells a board's answer to an order from what it said before: how an earlier order has ended stands there until this
 * one begins. Takes word after word, and gives where the order is.
 */
export function followOrder({ toBegin, toEnd = 1 }: Patience) {
  let seen: "nothing" | "silence" | "underWay" = "nothing";
  let others = 0;
  return {
    hear(word: OrderWord): OrderState {
      if (word === "underWay") {
        seen = word;
        others = 0;
        return word;
      }
      if (word === "ended" && seen === "underWay") return word;
      others += 1;
      if (seen === "nothing") return others >= toBegin ? "neverBegun" : "waiting";
      return others >= toEnd ? "over" : "waiting";
    },
    /** The board wasn't heard for a while: all of it may have gone by. */
    miss() {
      if (seen !== "nothing") return;
      seen = "silence";
      others = 0;
    },
  };
}

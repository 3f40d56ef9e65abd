/** What a board's report says of an order; `undefined` if the report is about something else. */
type OrderWord = "underWay" | "ended" | undefined;

type OrderState =
  | "waiting"
  | "underWay"
  /** The board says how the order ended. */
  | "ended"
  /** The board doesn't say how the order ended: the caller has to find out. */
  | "over"
  | "neverBegun";

interface Patience {
  /** After this many reports about something else, an order won't begin any more. */
  toBegin: number;
  /** After this many reports about something else, an order that was under way is over. */
  toEnd?: number;
  /** What the board said before the order. It hasn't answered while it goes on saying so. */
  before?: string;
}

/** Follows one order through a board's reports. `hear` takes each report, and returns the state of the order. */
export function followOrder({ toBegin, toEnd = 1, before }: Patience) {
  let seen: "nothing" | "silence" | "underWay" = "nothing";
  let unrelatedReports = 0;
  return {
    /** `text`: the board's own words. */
    hear(word: OrderWord, text?: string): OrderState {
      const isNews = text === undefined || text !== before;
      if (word === "underWay" && isNews) {
        seen = word;
        unrelatedReports = 0;
        return word;
      }
      if (word === "ended" && (isNews || seen === "underWay")) return word;
      unrelatedReports += 1;
      if (seen === "nothing") return unrelatedReports >= toBegin ? "neverBegun" : "waiting";
      return unrelatedReports >= toEnd ? "over" : "waiting";
    },
    /** To be called after the board was silent for a while: the order may have begun and ended meanwhile. */
    miss() {
      if (seen !== "nothing") return;
      seen = "silence";
      unrelatedReports = 0;
    },
  };
}

/** How far the cloud's clock is ahead of the phone's, in ms. */
let lead = 0;

/**
 * Learns the cloud's time from the date of an answer that has just come. The date has no milliseconds, and the answer
 * took time, so several leads are possible. The known lead stays while it is one of them, because the time would
 * otherwise jump back and forth.
 */
export function noteCloudTime(date: string | undefined, askedAt: number) {
  const time = Date.parse(date ?? "");
  const least = time - Date.now();
  if (lead < least) lead = least;
  // A slow answer would also allow a greater lead. But with too great a lead, a ring would count as over too early.
  else if (lead > time + 1000 - askedAt) lead = least + 1000;
}

/** Converts a time of the phone's clock, which may be wrong, to the time at home. */
export const timeAtHome = (phoneTime: number) => phoneTime + lead;

/** The time at home now. What the cloud dates or plans has to be compared with it. */
export const cloudNow = () => timeAtHome(Date.now());

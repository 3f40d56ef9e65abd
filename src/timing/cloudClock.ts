/** How far the cloud's clock is ahead of the phone's, in ms. */
let lead = 0;

/** Learns the cloud's time from an answer that has just come. */
export function noteCloudTime(date: string | undefined) {
  const time = Date.parse(date ?? "");
  if (!Number.isNaN(time)) lead = time - Date.now();
}

/** The time at home, by which what the cloud has dated counts, and what it plans: the phone's own clock may be wrong. */
export const cloudNow = () => Date.now() + lead;

/** How far the cloud's clock is ahead of the phone's, in ms. */
let lead = 0;

/**
 * Learns the cloud's time from an answer that has just come. It is dated to the second, and was written at some time since
 * it was asked for: what is known counts for as long as that may be so, or the time would jump back and forth.
 */
export function noteCloudTime(date: string | undefined, askedAt: number) {
  const time = Date.parse(date ?? "");
  const least = time - Date.now();
  if (lead < least) lead = least;
  // Where the answer was slow, the cloud isn't taken to be ahead of it: who rings would soon count as gone.
  else if (lead > time + 1000 - askedAt) lead = least + 1000;
}

/** What time it was at home when the phone's own clock, which may be wrong, said this. */
export const timeAtHome = (phoneTime: number) => phoneTime + lead;

/** The time at home, by which what the cloud has dated counts, and what it plans. */
export const cloudNow = () => timeAtHome(Date.now());

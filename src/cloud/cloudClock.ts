/** How far the cloud's clock is ahead of the phone's, in ms; unknown until the cloud has answered. */
let lead: number | undefined;

/** Learns the cloud's time from an answer that has just come. */
export function noteCloudTime(date: string | undefined) {
  const time = Date.parse(date ?? "");
  if (!Number.isNaN(time)) lead = time - Date.now();
}

/** For what the cloud has dated: the phone's own clock may be wrong. */
export const cloudNow = () => Date.now() + (lead ?? 0);

/** Whether the cloud dated something at least so long ago. While its time is unknown, nothing is that old. */
export const isOlderThan = (age: number, time: number) => lead !== undefined && cloudNow() - time >= age;

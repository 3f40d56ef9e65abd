/** Whether nobody can read or change the page on its way. A page from this device itself counts, too. */
export const isSecure = (address: string) =>
  /^(https:\/\/|http:\/\/(localhost|127\.0\.0\.1)(:\d+)?(\/|$))/i.test(address);

/** Pages may lead on to secure ones, and need empty frames ("about:"). Others are insecure, or open other apps. */
export const mayLoad = (address: string) => isSecure(address) || /^about:/i.test(address);

/** Whether the page can't be read or changed on its way: it comes over HTTPS, or from this device itself. */
export const isSecure = (address: string) =>
  /^(https:\/\/|http:\/\/(localhost|127\.0\.0\.1)(:\d+)?(\/|$))/i.test(address);

/** Pages may lead on to secure pages, and need empty frames ("about:"). Other addresses are insecure, or open apps. */
export const mayLoad = (address: string) => isSecure(address) || /^about:/i.test(address);

/** Nobody on the way can read or change it. What comes from this device itself has no way. */
export const isSecure = (address: string) =>
  /^(https:\/\/|http:\/\/(localhost|127\.0\.0\.1)(:\d+)?(\/|$))/i.test(address);

/** A page may lead on to others of its kind, and needs empty frames. Anything else would reach other apps. */
export const mayLoad = (address: string) => isSecure(address) || /^about:/i.test(address);

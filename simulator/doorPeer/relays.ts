/**
 * No relay is needed on one machine. An address where nobody answers would hold the phone back for 40 s, so this is
 * the simulator's own, which closes the line at once.
 */
export function relaysAt(origin: string) {
  const urls = [`turn:${new URL(origin).host}?transport=tcp`];
  return [{ urls, username: "phone", password: "relay" }];
}

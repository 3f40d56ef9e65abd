/** Empty, because in a browser the platform layer adds its own elements to the page. */
export function PlatformHost() {
  return null;
}

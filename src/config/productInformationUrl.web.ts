import { pageOrigin } from "./pageOrigin";

/** In a browser, the service has the page's protocol and port, but a host name of its own. */
export const productInformationUrl =
  process.env.EXPO_PUBLIC_PRODUCT_INFORMATION_URL ||
  (pageOrigin ?? "").replace(/\/\/[^:/]+/, "//products.localhost");

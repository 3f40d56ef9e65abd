import { pageOrigin } from "./pageOrigin";

/** In a browser, the service is a neighbour of the server that delivered the app, under a host name of its own. */
export const productInformationUrl =
  process.env.EXPO_PUBLIC_PRODUCT_INFORMATION_URL ||
  (pageOrigin ?? "").replace(/\/\/[^:/]+/, "//products.localhost");

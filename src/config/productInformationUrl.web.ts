import { pageOrigin } from "./pageOrigin";

/** In a browser it stands beside the server that delivered the app, under a name of its own. */
export const productInformationUrl =
  process.env.EXPO_PUBLIC_PRODUCT_INFORMATION_URL ||
  (pageOrigin ?? "").replace(/\/\/[^:/]+/, "//products.localhost");

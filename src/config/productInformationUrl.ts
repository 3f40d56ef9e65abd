/** The service that knows where a product's manual lies. It isn't part of the cloud, so the app sends it no session. */
export const productInformationUrl =
  process.env.EXPO_PUBLIC_PRODUCT_INFORMATION_URL || "https://products.kyvo.example";

/** The service that knows where a product's manual lies. It belongs to others, so the app sends it no session. */
export const productInformationUrl =
  process.env.EXPO_PUBLIC_PRODUCT_INFORMATION_URL || "https://products.kyvo.example";

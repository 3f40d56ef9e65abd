/**
 * Settings of a single build come from environment variables. Generating the projects reads:
 * - GOOGLE_SERVICES_FILE, GOOGLE_SERVICE_INFO_FILE: paths of the google-services.json and the GoogleService-Info.plist of
 *   the maker's push project. A build without them starts all the same and gets no push messages.
 * - VERSION_CODE: a whole number. Stores take no build whose number isn't above the last one's.
 *
 * Building them reads (Xcode from `export` lines in ios/.xcode.env.local):
 * - EXPO_PUBLIC_SERVER_URL: the cloud's address.
 * - EXPO_PUBLIC_PRODUCT_INFORMATION_URL, EXPO_PUBLIC_PRODUCT_INFORMATION_TOKEN: the service that knows the manuals.
 * - EXPO_PUBLIC_APP_STORE_ID: the number under which the App Store has the app's page.
 * - EXPO_PUBLIC_COLOR_WHEEL: 1 for a wheel of hues on the cards of colour lights.
 */
module.exports = ({ config }) => {
  const { GOOGLE_SERVICES_FILE, GOOGLE_SERVICE_INFO_FILE, VERSION_CODE = "1" } = process.env;
  if (!/^[1-9]\d*$/.test(VERSION_CODE)) throw new Error(`VERSION_CODE is no whole number: "${VERSION_CODE}"`);
  return {
    ...config,
    android: {
      ...config.android,
      versionCode: Number(VERSION_CODE),
      googleServicesFile: GOOGLE_SERVICES_FILE || undefined,
    },
    ios: {
      ...config.ios,
      buildNumber: VERSION_CODE,
      googleServicesFile: GOOGLE_SERVICE_INFO_FILE || undefined,
    },
  };
};

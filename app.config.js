/**
 * What belongs to a build and not to the code comes from outside:
 * - GOOGLE_SERVICES_FILE: path of the google-services.json of the maker's push project. A build without it starts all
 *   the same and gets no push messages.
 * - VERSION_CODE: a whole number. Stores take no build whose number isn't above the last one's.
 */
module.exports = ({ config }) => {
  const { GOOGLE_SERVICES_FILE: googleServicesFile, VERSION_CODE = "1" } = process.env;
  if (!/^[1-9]\d*$/.test(VERSION_CODE)) throw new Error(`VERSION_CODE is no whole number: "${VERSION_CODE}"`);
  const android = { ...config.android, versionCode: Number(VERSION_CODE) };
  if (!googleServicesFile) return { ...config, android };
  return {
    ...config,
    android: { ...android, googleServicesFile },
    plugins: [...config.plugins, "@react-native-firebase/app"],
  };
};

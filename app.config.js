/**
 * Push messages need the settings of the maker's push project: GOOGLE_SERVICES_FILE is the path of its
 * google-services.json. A build without it starts all the same and gets no push messages.
 */
module.exports = ({ config }) => {
  const googleServicesFile = process.env.GOOGLE_SERVICES_FILE;
  if (!googleServicesFile) return config;
  return {
    ...config,
    android: { ...config.android, googleServicesFile },
    plugins: [...config.plugins, "@react-native-firebase/app"],
  };
};

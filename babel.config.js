module.exports = (api) => {
  const isWeb = api.caller((caller) => caller?.platform === "web");
  const isJest = api.env("test");
  return {
    presets: [
      [
        "babel-preset-expo",
        {
          // Lint watches these imports; the preset would have the app itself warn at every start.
          disableDeepImportWarnings: true,
          // The preset adds the worklets plugin with its defaults, which give browsers a text copy of each worklet.
          web: { worklets: false, reanimated: false },
        },
      ],
    ],
    plugins: [
      isWeb && ["react-native-worklets/plugin", { omitNativeOnlyData: true }],
      // Jest loads no modules of its own accord.
      isJest && "@babel/plugin-transform-dynamic-import",
    ].filter(Boolean),
  };
};

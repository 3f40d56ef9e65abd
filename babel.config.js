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
          // By itself the preset adds the worklets plugin, which then gives browsers a text copy of each worklet.
          web: { worklets: false, reanimated: false },
        },
      ],
    ],
    plugins: [
      isWeb && ["react-native-worklets/plugin", { omitNativeOnlyData: true }],
      // Jest can't load modules by `import()`.
      isJest && "@babel/plugin-transform-dynamic-import",
    ].filter(Boolean),
  };
};

module.exports = (api) => {
  const isWeb = api.caller((caller) => caller?.platform === "web");
  const isJest = api.env("test");
  return {
    // The preset adds the worklets plugin with its defaults, which give browsers a text copy of each worklet.
    presets: [["babel-preset-expo", { web: { worklets: false, reanimated: false } }]],
    plugins: [
      isWeb && ["react-native-worklets/plugin", { omitNativeOnlyData: true }],
      // Jest loads no modules of its own accord.
      isJest && "@babel/plugin-transform-dynamic-import",
    ].filter(Boolean),
  };
};

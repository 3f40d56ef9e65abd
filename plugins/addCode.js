const { CodeGenerator } = require("expo/config-plugins");

/** Adds code to a generated file, below the line that `anchor` finds. A second run doesn't add the code again. */
module.exports = (config, tag, anchor, newSrc) => {
  const src = config.modResults.contents;
  const { contents } = CodeGenerator.mergeContents({ src, tag, anchor, newSrc, offset: 1, comment: "//" });
  config.modResults.contents = contents;
  return config;
};

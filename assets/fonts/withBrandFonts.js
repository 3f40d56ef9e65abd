const withFonts = require("expo-font/app.plugin").default;

const file = (cut) => `./node_modules/@expo-google-fonts/source-sans-pro/SourceSansPro_${cut}.ttf`;

const regular = { path: file("400Regular"), weight: 400 };
const semiBold = { path: file("600SemiBold"), weight: 600 };
const bold = { path: file("700Bold"), weight: 700 };
const italic = { path: file("400Regular_Italic"), weight: 400 };
const boldItalic = { path: file("700Bold_Italic"), weight: 700 };

/** Android needs each family name that the app uses; iOS reads the one name from the files. */
const families = {
  "Source Sans Pro": [
    regular,
    semiBold,
    bold,
    { ...italic, style: "italic" },
    { ...boldItalic, style: "italic" },
  ],
  "Source Sans Pro_semibold": [semiBold],
  "SourceSansPro-Regular": [regular],
  "SourceSansPro-SemiBold": [semiBold],
  "SourceSansPro-Bold": [bold],
  "SourceSansPro-Italic": [italic],
  "SourceSansPro-BoldItalic": [boldItalic],
};

/** Packages the brand's font with the phone apps; browsers get it from src/ui/fonts. */
module.exports = (config) =>
  withFonts(config, {
    android: {
      fonts: Object.entries(families).map(([fontFamily, fontDefinitions]) => ({
        fontFamily,
        fontDefinitions,
      })),
    },
    ios: { fonts: [regular, semiBold, bold, italic, boldItalic].map(({ path }) => path) },
  });

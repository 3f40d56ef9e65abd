import { Asset } from "expo-asset";

// Named one by one: the package's own index would bring all its cuts into the app.
const regular = require("@expo-google-fonts/source-sans-pro/SourceSansPro_400Regular.ttf");
const semiBold = require("@expo-google-fonts/source-sans-pro/SourceSansPro_600SemiBold.ttf");
const bold = require("@expo-google-fonts/source-sans-pro/SourceSansPro_700Bold.ttf");
const italic = require("@expo-google-fonts/source-sans-pro/SourceSansPro_400Regular_Italic.ttf");
const boldItalic = require("@expo-google-fonts/source-sans-pro/SourceSansPro_700Bold_Italic.ttf");

/** A family with a single cut stands for every weight: the browser would otherwise thicken it a second time. */
const ANY_WEIGHT = "1 1000";

const faces: Array<[family: string, file: number, descriptors: FontFaceDescriptors]> = [
  ["Source Sans Pro", regular, { weight: "400" }],
  ["Source Sans Pro", semiBold, { weight: "600" }],
  ["Source Sans Pro", bold, { weight: "700" }],
  ["Source Sans Pro", italic, { weight: "400", style: "italic" }],
  ["Source Sans Pro", boldItalic, { weight: "700", style: "italic" }],
  ["Source Sans Pro_semibold", semiBold, { weight: ANY_WEIGHT }],
  ["SourceSansPro-Regular", regular, { weight: ANY_WEIGHT }],
  ["SourceSansPro-SemiBold", semiBold, { weight: ANY_WEIGHT }],
  ["SourceSansPro-Bold", bold, { weight: ANY_WEIGHT }],
  ["SourceSansPro-Italic", italic, { weight: ANY_WEIGHT }],
  ["SourceSansPro-BoldItalic", boldItalic, { weight: ANY_WEIGHT }],
];

/** Makes the app's font families known to the browser, which fetches a file once a text needs it. */
export function installFonts() {
  for (const [family, file, descriptors] of faces) {
    const { uri } = Asset.fromModule(file);
    document.fonts.add(new FontFace(family, `url(${uri})`, { ...descriptors, display: "swap" }));
  }
}

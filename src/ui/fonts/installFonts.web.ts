import {
  SourceSansPro_400Regular,
  SourceSansPro_400Regular_Italic,
  SourceSansPro_600SemiBold,
  SourceSansPro_700Bold,
  SourceSansPro_700Bold_Italic,
} from "@expo-google-fonts/source-sans-pro";
import { Asset } from "expo-asset";

/** A family of one cut answers to every weight, so the browser never thickens it a second time. */
const ANY_WEIGHT = "1 1000";

const faces: Array<[family: string, file: number, descriptors: FontFaceDescriptors]> = [
  ["Source Sans Pro", SourceSansPro_400Regular, { weight: "400" }],
  ["Source Sans Pro", SourceSansPro_600SemiBold, { weight: "600" }],
  ["Source Sans Pro", SourceSansPro_700Bold, { weight: "700" }],
  ["Source Sans Pro", SourceSansPro_400Regular_Italic, { weight: "400", style: "italic" }],
  ["Source Sans Pro", SourceSansPro_700Bold_Italic, { weight: "700", style: "italic" }],
  ["Source Sans Pro_semibold", SourceSansPro_600SemiBold, { weight: ANY_WEIGHT }],
  ["SourceSansPro-Regular", SourceSansPro_400Regular, { weight: ANY_WEIGHT }],
  ["SourceSansPro-SemiBold", SourceSansPro_600SemiBold, { weight: ANY_WEIGHT }],
  ["SourceSansPro-Bold", SourceSansPro_700Bold, { weight: ANY_WEIGHT }],
  ["SourceSansPro-Italic", SourceSansPro_400Regular_Italic, { weight: ANY_WEIGHT }],
  ["SourceSansPro-BoldItalic", SourceSansPro_700Bold_Italic, { weight: ANY_WEIGHT }],
];

/** Makes the app's font families known to the browser, which fetches a file once a text needs it. */
export function installFonts() {
  for (const [family, file, descriptors] of faces) {
    const { uri } = Asset.fromModule(file);
    document.fonts.add(new FontFace(family, `url(${uri})`, { ...descriptors, display: "swap" }));
  }
}

/** Phones find the fonts in the app package, where the build put them (see "expo-font" in app.json). */
export function installFonts() {}

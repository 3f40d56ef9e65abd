/** Phones find the fonts in the app package, where the build put them (see assets/fonts). */
export function installFonts() {}

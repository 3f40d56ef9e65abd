export const brandConfig = { fontName: "Source Sans Pro" };

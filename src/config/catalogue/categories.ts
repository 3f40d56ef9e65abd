/** One category of the add-product catalogue. */
export interface ProductCategory {
  /** "CAT_" and a word; also the stem of the category's translation keys. */
  name: string;
  /** Product ids in display order. */
  devices: readonly string[];
  /** A colour with a leading "#", or a key of the palette. */
  tileColor: string;
  icon: "heater" | "notification" | "security" | "car";
  iconColor: string;
  /** Shown to testers only. */
  testerOnly?: 1;
}

export const categories = {
  motorisation: {
    name: "CAT_MOTOR",
    devices: ["QVN_MOTOR"],
    tileColor: "primary_1_lighter",
    icon: "car",
    iconColor: "#F1AD3E",
  },
  zeph: {
    name: "CAT_VDP",
    devices: ["QR-BASIC"],
    tileColor: "additional_1_lighter",
    icon: "notification",
    iconColor: "#70A896",
  },
} as const satisfies Record<string, ProductCategory>;

/** Added to the catalogue by the tester option `addDevCategories`. */
export const devCategories = {
  zeph: {
    name: "CAT_VDP",
    devices: ["QR-BASIC", "DOORKEEPER", "GLIMMERDOR"],
    tileColor: "additional_2_lighter",
    icon: "notification",
    iconColor: "#70A896",
    testerOnly: 1,
  },
  Thermostat: {
    name: "CAT_THERMOSTAT",
    devices: ["GW_THERMOSTAT"],
    tileColor: "primary_1_lighter",
    icon: "heater",
    iconColor: "#F1AD3E",
  },
  Orbelle: {
    name: "CAT_ORBELLE",
    devices: ["ORBELLE"],
    tileColor: "additional_2_lighter",
    icon: "notification",
    iconColor: "#70A896",
  },
} as const satisfies Record<string, ProductCategory>;

export const products: readonly ProductCategory[] = Object.values(categories);
export const devProducts: readonly ProductCategory[] = Object.values(devCategories);

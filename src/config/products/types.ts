/** What a product becomes in the cloud when it is paired. */
export interface PairingInfo {
  typeName: string;
  type: string;
  /** Catalogue entry that several modules share; the subtype's number tells them apart. */
  productName?: string;
  subtype?: string;
  subType?: string;
  subtypeNumber?: number;
  /** Only on products that pair over Bluetooth: `name` is the stem of their texts, `reference` the advertised name. */
  name?: string;
  reference?: string;
  pairing?: "bluetooth";
  image?: string;
}

export interface BluetoothPairing extends PairingInfo {
  name: string;
  reference: string;
  pairing: "bluetooth";
  image: string;
}

/** How a product's card differs from the others. */
export interface ProductExtras {
  /** A settings button on the card. */
  showConfig?: boolean;
  /** No button to the detailed view. */
  noLevel2?: boolean;
  noHeader?: boolean;
}

export type ProductFamily = "HEATER" | "LIGHT" | "SHUTTER" | "GATE" | "PLUG" | "PROBE";

type RadioModel = Omit<PairingInfo, "productName">;
type BluetoothModel = Omit<BluetoothPairing, "pairing">;

/** A product, as the tables of this folder read it. */
export interface Product {
  /** Type of its records, if the product has several models or can't be paired. */
  typeName?: string;
  /** Missing for entries that lists don't show as products of their own. */
  card?: ProductExtras;
  /** How it pairs by radio or over Bluetooth. */
  radio?: RadioModel;
  bluetooth?: BluetoothModel;
  /** Its models, each by the key under which it pairs. */
  radioModels?: Readonly<Record<string, RadioModel>>;
  bluetoothModels?: Readonly<Record<string, BluetoothModel>>;
  family?: ProductFamily;
  /** Stands before the others of its family. */
  isFirstOfFamily?: boolean;
  /** Types of other makers' devices that belong to the family as well. */
  relatedTypes?: readonly string[];
  /** Its devices may join a group. */
  canJoinGroup?: boolean;
  /** The wizard of a new group doesn't offer it. */
  isHiddenInGroups?: boolean;
  /** Types that its records may be shown as. */
  disguises?: readonly string[];
}

import { productEntries } from "./products";
import type { BluetoothPairing, PairingInfo } from "./types";

export type { BluetoothPairing, PairingInfo } from "./types";

const radioPairing = productEntries.flatMap(([name, { typeName, radio, radioModels = {} }]) => [
  ...(radio ? [[name, radio] as const] : []),
  ...Object.entries(radioModels).map(
    ([key, model]) => [key, typeName ? { ...model, productName: name } : model] as const,
  ),
]);

const bluetoothProducts = productEntries.flatMap(([name, { bluetooth, bluetoothModels }]) =>
  Object.entries({ ...bluetoothModels, ...(bluetooth && { [name]: bluetooth }) }).map(
    ([key, model]): [string, BluetoothPairing] => [key, { ...model, pairing: "bluetooth" }],
  ),
);

/** Maps a product's key to what the product becomes when it is paired. */
export const objectPairingInfos: Readonly<Record<string, PairingInfo>> = Object.fromEntries([
  ...radioPairing,
  ...bluetoothProducts,
]);

/** Maps the name that a board advertises over Bluetooth to the board's product. */
export const bluetoothPairing: Readonly<Record<string, BluetoothPairing>> = Object.fromEntries(
  bluetoothProducts.map(([, product]) => [product.reference, product]),
);

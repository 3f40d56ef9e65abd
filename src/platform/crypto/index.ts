import { CryptoDigestAlgorithm, digestStringAsync, randomUUID } from "expo-crypto";

export { randomUUID };

/** As a hexadecimal text in lower case. */
export const sha256 = (text: string) => digestStringAsync(CryptoDigestAlgorithm.SHA256, text);

import { deleteKey, getKey, setKey } from "@/cloud/credentials";
import type { RecordId } from "@/records/types";

const ENTRY = "learning_gate";

/** The gate that this phone has seen begin to learn. Stored, because its board may finish after the app was closed. */
export const learningGate = {
  keep: (id: RecordId) => setKey(ENTRY, id),
  forget: () => deleteKey(ENTRY),
  is: async (id: RecordId | null) => id !== null && (await getKey<RecordId>(ENTRY).catch(() => null)) === id,
};

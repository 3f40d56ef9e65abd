import { deleteKey, getKey, setKey } from "@/cloud/credentials";
import type { RecordId } from "@/records/types";

const ENTRY = "learning_gate";

/** The gate that this phone sees learn its way. Its board works on, and may finish, when the phone ends the app. */
export const learningGate = {
  keep: (id: RecordId) => setKey(ENTRY, id),
  forget: () => deleteKey(ENTRY),
  is: async (id: RecordId | null) => id !== null && (await getKey<RecordId>(ENTRY).catch(() => null)) === id,
};

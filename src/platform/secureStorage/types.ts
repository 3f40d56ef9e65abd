export interface SecureEntry {
  username: string;
  password: string;
}

/**
 * The system's protected storage. An entry's `name` is the cloud's address, or a word such as "google". Only `get` may
 * reject.
 */
export interface SecureStorage {
  get(name: string): Promise<SecureEntry | null>;
  set(name: string, entry: SecureEntry): Promise<void>;
  remove(name: string): Promise<void>;
}

export interface SecureEntry {
  username: string;
  password: string;
}

/** The system's protected storage. Entries are named by the cloud's address or a service. Only `get` may reject. */
export interface SecureStorage {
  get(name: string): Promise<SecureEntry | null>;
  set(name: string, entry: SecureEntry): Promise<void>;
  remove(name: string): Promise<void>;
}

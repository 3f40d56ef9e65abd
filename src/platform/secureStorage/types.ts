export interface SecureEntry {
  username: string;
  password: string;
}

/** The system's protected storage. An entry is named by a server address or by a service word. Only reading may fail. */
export interface SecureStorage {
  get(name: string): Promise<SecureEntry | null>;
  set(name: string, entry: SecureEntry): Promise<void>;
  remove(name: string): Promise<void>;
}

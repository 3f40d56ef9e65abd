/** Local key-value storage of texts. Nothing secret goes here. Only reading may fail. */
export interface KeyValueStorage {
  get(key: string): Promise<string | null>;
  set(key: string, value: string): Promise<void>;
  remove(key: string): Promise<void>;
}

/** Local key-value storage of texts. Nothing secret goes here. Only `get` may reject. */
export interface KeyValueStorage {
  get(key: string): Promise<string | null>;
  set(key: string, value: string): Promise<void>;
  remove(key: string): Promise<void>;
}

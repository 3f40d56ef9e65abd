import { rememberUnwritten } from "./rememberUnwritten";

test("a value that the full storage refuses is kept while the app is open, and the stored old value is deleted", async () => {
  const kept = new Map([["account", "former"]]);
  let isFull = true;
  const store = rememberUnwritten<string>({
    get: async (name) => kept.get(name) ?? null,
    set: async (name, entry) => {
      if (isFull) throw new Error("No space left on device");
      kept.set(name, entry);
    },
    remove: async (name) => void kept.delete(name),
  });
  await store.set("account", "former");
  expect(kept.get("account")).toBe("former");
  await store.set("account", "new");
  expect([await store.get("account"), kept.size]).toEqual(["new", 0]);
  isFull = false;
  await store.set("account", "newest");
  expect([await store.get("account"), kept.get("account")]).toEqual(["newest", "newest"]);

  const broken = rememberUnwritten<string>({
    get: async () => "account",
    set: async () => undefined,
    remove: () => Promise.reject(new Error("busy")),
  });
  expect(await broken.get("session")).toBe("account");
  await broken.remove("session");
  expect(await broken.get("session")).toBeNull();
});

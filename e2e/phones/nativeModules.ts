import { createHash, randomUUID } from "node:crypto";
import { network } from "./network";

/** What a phone keeps when Android ends an app. */
export interface Memory {
  settings: Map<string, string>;
  secrets: Map<string, string>;
}

interface Surroundings {
  /** The server that every address leads to. */
  server: string;
  memory: Memory;
  emit: (event: string, detail: unknown) => void;
  notify: (notification: string) => void;
}

type Modules = Record<string, object | undefined>;
type Done = (error: null, answer?: unknown) => void;

const DISPLAY = { width: 1170, height: 2532, scale: 3, fontScale: 1, densityDpi: 480 };

/** A call, a subscription or a class that nobody needs to know more of. */
function Anything() {
  return Object.assign(Promise.resolve(), { remove() {} });
}

/** Modules by their names. What isn't listed is there, too, and does nothing. */
function collection(known: Modules, make = (): object => ({})) {
  const modules = new Map<string, object>();
  return (name: string) => {
    if (name in known && !known[name]) return undefined;
    const module =
      modules.get(name) ??
      new Proxy(Object.assign(make(), known[name]), {
        get: (own, key) => (key in own || typeof key === "symbol" ? Reflect.get(own, key) : Anything),
      });
    modules.set(name, module);
    return module;
  };
}

const constants = (values: object) => ({ getConstants: () => values });

const storage = (entries: Memory["settings"]) => ({
  multiGet: (keys: string[], done: Done) =>
    done(
      null,
      keys.map((key) => [key, entries.get(key) ?? null]),
    ),
  multiSet(pairs: [string, string][], done: Done) {
    for (const [key, value] of pairs) entries.set(key, value);
    done(null);
  },
  multiRemove(keys: string[], done: Done) {
    for (const key of keys) entries.delete(key);
    done(null);
  },
});

export function nativeModules({ server, memory, emit, notify }: Surroundings) {
  const { modules, end } = network(server, emit);
  const find = collection({
    ...modules,
    EXDevLauncher: undefined,
    NativeReactNativeFeatureFlagsCxx: new Proxy({}, { has: () => true, get: () => () => false }),
    NativeMicrotasksCxx: { queueMicrotask },
    NativePerformanceCxx: { now: () => performance.now() },
    PlatformConstants: constants({ reactNativeVersion: { major: 0, minor: 85, patch: 3 }, Version: 34 }),
    DeviceInfo: constants({
      Dimensions: { windowPhysicalPixels: DISPLAY, screenPhysicalPixels: DISPLAY },
    }),
    SourceCode: constants({ scriptURL: "file:///index.android.bundle" }),
    AppState: constants({ initialAppState: "active" }),
    RNCNetInfo: {
      getCurrentState: async () => ({
        type: "wifi",
        isConnected: true,
        isInternetReachable: true,
        details: {},
      }),
    },
    PermissionsAndroid: {
      requestMultiplePermissions: async (names: string[]) =>
        Object.fromEntries(names.map((name) => [name, "granted"])),
    },
    PlatformLocalStorage: storage(memory.settings),
    NativeRNFBTurboApp: constants({
      NATIVE_FIREBASE_APPS: [{ appConfig: { name: "[DEFAULT]" }, options: {} }],
      FIREBASE_RAW_JSON: "{}",
    }),
    NativeRNFBTurboMessaging: {
      requestPermission: async () => 1,
      setAutoInitEnabled: async () => true,
      getToken: async () => "push-token",
    },
    NotifeeApiModule: {
      displayNotification: async (notification: object) => notify(JSON.stringify(notification)),
    },
  });
  return { find, end };
}

/** Expo has classes of its own for them. */
export function expoModules({ secrets }: Memory, Module: new () => object) {
  return collection(
    {
      NativeModulesProxy: undefined,
      ExpoUpdates: undefined,
      CallActivity: { isInFront: () => false, wait: () => new Promise(() => undefined) },
      ExponentConstants: { manifest: {} },
      ExpoApplication: { androidId: "phone" },
      ExpoDevice: { osName: "Android" },
      ExpoLocalization: { getLocales: () => [{ languageCode: "en", regionCode: "GB" }] },
      ExpoSecureStore: {
        getValueWithKeyAsync: async (key: string) => secrets.get(key) ?? null,
        setValueWithKeyAsync: async (value: string, key: string) => void secrets.set(key, value),
        deleteValueWithKeyAsync: async (key: string) => void secrets.delete(key),
      },
      ExpoCrypto: {
        digestStringAsync: async (_: string, text: string) => createHash("sha256").update(text).digest("hex"),
        randomUUID,
      },
    },
    () => new Module(),
  );
}

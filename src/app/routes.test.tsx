import { readdirSync, readFileSync } from "node:fs";
import type { NavigationContainerRef, NavigationState } from "@react-navigation/native";
import { act, render } from "@testing-library/react-native";
import type { PropsWithChildren } from "react";
import { StyleSheet } from "react-native";
import "@/i18n";
import "./startUp";
import { Api } from "@/cloud/Api";
import { setServer } from "@/cloud/credentials";
import { store } from "@/cloud/store";
import { connectToCloud, DEMO } from "@/cloud/testing/simulatedCloud";
import { NavigationService } from "@/shell/navigation/NavigationService";
import type { Routes } from "@/shell/navigation/routes";
import { handedOver, passages, unseen } from "@/shell/navigation/testing/places";
import { App } from "./App";
import { unheard } from "./testing/unheard";

jest.mock("react-native-safe-area-context", () => {
  const mock = jest.requireActual("react-native-safe-area-context/jest/mock").default;
  const { useEffect } = jest.requireActual("react");
  const bars = mock.initialWindowMetrics;
  Object.assign(bars.insets, { top: 32, bottom: 24 });
  function SafeAreaListener({ onChange, children }: PropsWithChildren<{ onChange(told: object): void }>) {
    useEffect(() => onChange(bars), [onChange]);
    return children;
  }
  return { ...mock, SafeAreaListener };
});

type Navigation = NavigationContainerRef<Routes>;
type Drawn = NonNullable<ReturnType<Awaited<ReturnType<typeof render>>["toJSON"]>>;
type Node = Extract<Drawn, { type: string }>;

const ofEachKind = ["ProductDetails", "ProductSettings"];

interface Place {
  path: string[];
  params?: Record<string, unknown>;
}

/** The routes of all features but `accounts`: some of its pages are only for signed-out users. */
const declared = readdirSync("src/features", { recursive: true, encoding: "utf8" })
  .filter((file) => file.endsWith("routes.ts") && !file.startsWith("accounts"))
  .flatMap((file) => [...readFileSync(`src/features/${file}`, "utf8").matchAll(/^ {6}"?([\w-]+)"?:/gm)])
  .map(([, name = ""]) => name);

const writing = new Set(["Text", "TextInput"]);

/** Texts that phones refuse to draw, that dark mode would paint white, or that outgrow their fields. */
function* faultsOf(node: Node | string, parent?: Node, color?: unknown): Generator<string> {
  if (typeof node === "string") {
    const isSvg = parent?.type.startsWith("RNSVG");
    if (parent && !writing.has(parent.type) && !isSvg) yield `"${node}" stands outside a text`;
    else if (color === undefined && !isSvg) yield `"${node}" has no colour`;
    return;
  }
  const own = writing.has(node.type) ? StyleSheet.flatten(node.props.style)?.color : undefined;
  if (node.type === "TextInput" && !own) yield `The field "${node.props.accessibilityLabel}" has no colour`;
  if (node.type === "TextInput" && node.props.allowFontScaling !== false)
    yield `The text in "${node.props.accessibilityLabel}" grows with the phone's letter size`;
  for (const child of node.children ?? []) yield* faultsOf(child as Node | string, node, own ?? color);
}

const settle = (time = 60) => act(() => new Promise((resolve) => setTimeout(resolve, time)));

/** Starts the app signed in. Resolves to its cloud, its rendered view and its navigation container. */
async function startApp() {
  const cloud = await connectToCloud();
  Object.assign(globalThis, { requestIdleCallback: setTimeout, cancelIdleCallback: clearTimeout });
  Api.injectStore(store);
  await setServer(cloud.address);
  await Api.login(DEMO.login, DEMO.password);
  let navigation!: Navigation;
  jest.spyOn(NavigationService, "setTopLevelNavigator").mockImplementation((container) => {
    if (container) navigation = container as unknown as Navigation;
  });
  const view = await render(<App />);
  while (store.getState().objects.loaded.length === 0) await settle();
  return { cloud, view, navigation };
}

let app: Awaited<ReturnType<typeof startApp>>;

beforeAll(async () => {
  app = await startApp();
}, 60_000);
afterAll(async () => {
  await app.view.unmount();
  await app.cloud.close();
});

/** Shows a page as the only one in each navigator on its path. */
async function open({ path, params }: Place) {
  const state = path.reduceRight<object | undefined>(
    (inner, name) => ({ routes: [{ name, params, ...(inner && { state: inner }) }] }),
    undefined,
  );
  await act(async () => app.navigation.reset(state as NavigationState));
  await settle();
}

/** Yields the paths of all pages that the open navigators have. */
function* neighbours(state: Partial<NavigationState> = {}, path: string[] = []): Generator<string[]> {
  if (path.length > 0) for (const name of state.routeNames ?? []) yield [...path, name];
  for (const { name, state: inner } of state.routes ?? [])
    yield* neighbours(inner as NavigationState, [...path, name]);
}

test("every page can be drawn on a phone, its texts have colours, and a screen reader can reach everything", async () => {
  const records = (await app.cloud.records()).filter(({ typeName }) => !unseen.has(typeName));
  const kinds = new Map(
    records.map(({ id, typeName, statuses }) => {
      // Applications share one record type.
      const type = statuses.find(({ name }) => name === "__app_id")?.value ?? typeName;
      return [type, { itemId: id, typeName, type }];
    }),
  );
  const stack = ["App", "Home", "Accueil"];
  const waiting: Place[] = [
    { path: [...stack, "productsScreen"], params: kinds.get("KavelaWirePilot") },
    ...[...kinds.values()].flatMap((params) =>
      ofEachKind.map((name) => ({ path: [...stack, name], params })),
    ),
  ];
  const seen = new Set<string>();
  const faults = new Set<string>();
  for (let place = waiting.shift(); place; place = waiting.shift()) {
    const { path, params } = place;
    const name = path.at(-1) as string;
    const key = ofEachKind.includes(name) ? `${name} of ${params?.type}` : name;
    if (seen.has(key) || passages.has(name)) continue;
    seen.add(key).add(name);
    await open({ path, params: { dayId: 1, title: "monday", ...params, ...handedOver[name] } });
    for (const next of neighbours(app.navigation.getRootState())) waiting.push({ path: next, params });
    for (const drawn of [app.view.toJSON()].flat()) {
      const found = drawn ? [...faultsOf(drawn), ...unheard(drawn)] : [];
      for (const fault of found) faults.add(`${key}: ${fault}`);
    }
  }
  expect([...faults]).toEqual([]);
  // The pattern that finds the routes relies on their indentation: an empty list means that it has changed.
  expect(declared).not.toEqual([]);
  // A button that leads to a page without a place in a navigator does nothing.
  expect(declared.filter((name) => !seen.has(name))).toEqual([]);
}, 600_000);

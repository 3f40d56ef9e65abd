import { act, renderHook } from "@testing-library/react-native";
import type { ReactNode } from "react";
import { Provider } from "react-redux";
import { Api } from "@/cloud/Api";
import { store } from "@/cloud/store";
import { AppContextProvider } from "@/shell/AppContext";
import { plainAction, updateStatus } from "@/store/actions";
import { injectStore } from "@/store/appStore";
import { getObjectById } from "@/store/selectors";
import { Assets } from "./statusImages";
import { useObject } from "./useObject";

const wrapper = ({ children }: { children: ReactNode }) => (
  <Provider store={store}>
    <AppContextProvider>{children}</AppContextProvider>
  </Provider>
);

const lamp = {
  id: 5,
  name: "Lamp",
  className: "Light",
  typeName: "LightEzsp",
  connected: false,
  actions: [{ name: "ON" }],
  statuses: [{ name: "status", value: "off" }],
  statusImages: [
    { status: "status", iconSet: "light" },
    { status: "missing", iconSet: "light" },
  ],
};
const group = {
  id: 9,
  name: "Both lamps",
  className: "Composite",
  typeName: "composite",
  connected: true,
  components: [{ uri: "https://home.test/objects/5" }],
  statuses: [{ name: "status", value: "group" }],
};

beforeEach(() => {
  injectStore(store);
  store.dispatch(plainAction("OBJECTS:GET", { objects: [lamp, group], gateways: {} }));
});

test("a group shows its first member's state under its own name", async () => {
  const { result } = await renderHook(() => useObject(9), { wrapper });
  expect(result.current).toMatchObject({
    name: "Both lamps",
    connected: true,
    isComposite: true,
    status: "off",
    icon: "KavelaLight",
    firstItem: { id: 5 },
  });
  expect([result.current.hasAction("ON"), result.current.getStatus("status")]).toEqual([true, "group"]);

  await act(async () => {
    store.dispatch(updateStatus(5, "status", "on"));
  });
  expect(result.current).toMatchObject({ status: "on", activeStatusesImages: ["light_on.svg"] });
});

test("a device shows its new name at once, and the old one again when the cloud refuses it", async () => {
  const { result } = await renderHook(() => useObject(5), { wrapper });
  const answer = jest.spyOn(Api, "renameObject");
  for (const [errCode, name] of [
    [503, "Lamp"],
    [200, "Spot"],
  ] as const) {
    answer.mockResolvedValueOnce({ errCode });
    await act(async () => {
      const renaming = result.current.rename("Spot");
      expect(getObjectById(store.getState(), 5)?.name).toBe("Spot");
      await renaming;
    });
    expect(result.current.name).toBe(name);
  }
});

test.each([
  ["its own status", ["light_off.svg"], undefined],
  ['the status "on"', ["light_on.svg"], "on"],
  ["an unknown status", [], "constructor"],
])("for %s, a lamp that is off has the pictures %j", (_, pictures, status) => {
  expect(Assets.getStatusesIcons(5, status)).toEqual(pictures);
});

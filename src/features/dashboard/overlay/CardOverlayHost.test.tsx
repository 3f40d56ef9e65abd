import { act, fireEvent, render, screen } from "@testing-library/react-native";
import { Text } from "react-native";
import { Provider } from "react-redux";
import { Api } from "@/cloud/Api";
import { createAppStore } from "@/cloud/store";
import type { ServerObject } from "@/records/types";
import { plainAction } from "@/store/actions";
import { injectStore } from "@/store/appStore";
import { ThemeContextProvider } from "@/theme";
import { urgent } from "@/ui";
import { CardOverlayHost, useCardCommands } from "./CardOverlayHost";

const record = (id: number, typeName: string, fields: Partial<ServerObject> = {}): ServerObject => ({
  id,
  name: `Device ${id}`,
  typeName,
  className: typeName,
  statuses: [],
  ...fields,
});

const homeWith = (...members: number[]) => {
  const components = members.map((id) => ({ uri: `/my/objects/${id}` }));
  const group = record(4, "composite", { className: "Composite", components });
  const devices = [1, 2, 3, 5].map((id) => record(id, "KavelaPlugIn"));
  return plainAction("OBJECTS:GET", { objects: [...devices, group], gateways: {} });
};

function Card({ itemId, command }: { itemId: number; command: keyof ReturnType<typeof useCardCommands> }) {
  const commands = useCardCommands(itemId);
  return <Text onPress={commands[command]}>open</Text>;
}

async function openOverlay(itemId: number, command: "manageComposite" | "manageDisguise") {
  const store = createAppStore();
  injectStore(store);
  store.dispatch(homeWith(1, 2));
  await render(
    <Provider store={store}>
      <ThemeContextProvider>
        <CardOverlayHost>
          <Card itemId={itemId} command={command} />
        </CardOverlayHost>
      </ThemeContextProvider>
    </Provider>,
  );
  await fireEvent.press(await screen.findByText("open"));
  expect(screen.getByText(`Device ${itemId}`)).toBeTruthy();
  return store;
}

test("a plug can be shown as a heater", async () => {
  const store = await openOverlay(1, "manageDisguise");
  await fireEvent.press(screen.getByLabelText("Heaters"));
  expect(store.getState().objects.runtimeDatas[1]?.disguiseType).toBe("KavelaHeater");
  expect(screen.queryByLabelText("Heaters")).toBeNull();
});

test("a group's members can be changed, even if a visitor rings meanwhile", async () => {
  const modify = jest.spyOn(Api, "modifyAGroup").mockResolvedValue({ errCode: 200 });
  await openOverlay(4, "manageComposite");
  await fireEvent.press(screen.getByText("Device 1"));
  let endRing = () => {};
  await act(async () => {
    endRing = urgent.take();
  });
  expect(screen.queryByText("Device 1")).toBeNull();
  await act(async () => endRing());
  await fireEvent.press(screen.getByText("Device 3"));
  await fireEvent.press(screen.getByText(/to validate/i));
  expect(modify.mock.calls).toEqual([[4, "[2,3]"]]);
});

test("while the user chooses a group's members, another phone's changes to them are kept", async () => {
  const modify = jest.spyOn(Api, "modifyAGroup").mockResolvedValue({ errCode: 200 });
  const store = await openOverlay(4, "manageComposite");
  await fireEvent.press(screen.getByText("Device 3"));
  await act(async () => store.dispatch(homeWith(2, 5)));
  await fireEvent.press(screen.getByText(/to validate/i));
  expect(modify).toHaveBeenLastCalledWith(4, "[2,3,5]");
});

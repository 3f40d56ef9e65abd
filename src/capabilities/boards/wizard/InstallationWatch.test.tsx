import { useNavigation } from "@react-navigation/native";
import { act, render } from "@testing-library/react-native";
import { Provider } from "react-redux";
import { createAppStore } from "@/cloud/store";
import type { ServerObject } from "@/records/types";
import { objectDelete, plainAction } from "@/store/actions";
import { type BleWizard, BleWizardContext } from "./BleWizardContext";
import { InstallationWatch } from "./InstallationWatch";

jest.mock("@react-navigation/native", () => ({
  ...jest.requireActual("@react-navigation/native"),
  useIsFocused: () => true,
  useNavigation: jest.fn(),
}));

const gate: ServerObject = { id: 7, typeName: "Borvane", className: "Gate", name: "Gate", gw: { uri: "/7" } };

test.each([
  ["ends if the gate has a name", "North gate", 1],
  ["goes on if the gate has no name yet", null, 0],
])("when another phone deletes a gate, its installation %s", async (_, givenName, times) => {
  const dispatch = jest.fn();
  jest.mocked(useNavigation).mockReturnValue({ dispatch });
  const store = createAppStore();
  store.dispatch(plainAction("USER::LOGGED_IN", { loggedIn: true }));
  store.dispatch(plainAction("OBJECTS:GET", { objects: [gate], gateways: { 7: "System" } }));
  await render(
    <Provider store={store}>
      <BleWizardContext.Provider value={{ givenName, resumeItemId: 7 } as BleWizard}>
        <InstallationWatch />
      </BleWizardContext.Provider>
    </Provider>,
  );
  await act(async () => void store.dispatch(objectDelete(7)));
  expect(dispatch).toHaveBeenCalledTimes(times);
});

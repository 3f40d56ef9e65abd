import { NavigationContainer } from "@react-navigation/native";
import { act, render, screen } from "@testing-library/react-native";
import { Text } from "react-native";
import { Provider } from "react-redux";
import { AppContextProvider } from "@/app/contexts/AppContext";
import { GlobalModalContextProvider } from "@/app/contexts/GlobalModalContext";
import { UserContextProvider } from "@/app/contexts/UserContext";
import { getOrderedList, setOrderedList } from "@/cloud/credentials";
import type { ServerObject } from "@/cloud/types";
import { plainAction, updateStatus } from "@/store/actions";
import { store } from "@/store/store";
import { ThemeContextProvider } from "@/theme";
import { ProductStack } from "./ProductStack";
import { objectWidgets } from "./registry/widgets";

let drawn: number[] = [];

objectWidgets.Counted = function Counted({ itemId, uObject }) {
  drawn.push(itemId);
  return <Text>{`${itemId} is ${uObject.status}`}</Text>;
};

const device = (id: number): ServerObject => ({
  id,
  name: `Device ${id}`,
  typeName: "Counted",
  className: "Device",
  connected: true,
  statuses: [{ name: "status", value: "off" }],
});

async function openDashboard(ids: number[]) {
  store.dispatch(plainAction("OBJECTS:GET", { objects: ids.map(device), gateways: {} }));
  await render(
    <Provider store={store}>
      <ThemeContextProvider>
        <AppContextProvider>
          <GlobalModalContextProvider>
            <UserContextProvider>
              <NavigationContainer>
                <ProductStack />
              </NavigationContainer>
            </UserContextProvider>
          </GlobalModalContextProvider>
        </AppContextProvider>
      </ThemeContextProvider>
    </Provider>,
  );
}

test("a status event redraws the one card that shows it", async () => {
  await openDashboard(Array.from({ length: 1000 }, (_, at) => at + 1));
  await screen.findByText("2 is off");
  drawn = [];
  await act(async () => {
    store.dispatch(updateStatus(2, "status", "on"));
  });
  expect(screen.getByText("2 is on")).toBeTruthy();
  expect(drawn).toEqual([2]);
});

import { act, fireEvent, screen, waitFor } from "@testing-library/react-native";
import { Text } from "react-native";
import { fillTables } from "@/app/tables";
import { renderInApp } from "@/app/testing/renderInApp";
import { Api } from "@/cloud/Api";
import { getOrderedList, setOrderedList } from "@/cloud/credentials";
import { store } from "@/cloud/store";
import { deviceTables } from "@/device/deviceTables";
import { DeleteObjectButton } from "@/device/page/DeleteObjectButton";
import type { ServerObject } from "@/records/types";
import { plainAction, updateStatus } from "@/store/actions";
import { FamilyStack } from "./FamilyStack";
import { ProductStack } from "./ProductStack";

let drawn: number[] = [];

Api.injectStore(store);
fillTables();
deviceTables.cards.Counted = function Counted({ itemId, uObject }) {
  drawn.push(itemId);
  return <Text>{`${itemId} is ${uObject.status}`}</Text>;
};
deviceTables.details.Counted = () => <DeleteObjectButton />;

const device = (id: number): ServerObject => ({
  id,
  name: `Device ${id}`,
  typeName: "Counted",
  className: "Device",
  connected: true,
  statuses: [{ name: "status", value: "off" }],
});

const load = (count: number) =>
  store.dispatch(
    plainAction("OBJECTS:GET", {
      objects: Array.from({ length: count }, (_, at) => device(at + 1)),
      gateways: {},
    }),
  );

async function openDashboard() {
  await renderInApp(<ProductStack />);
  await screen.findByText("2 is off");
}

jest.useFakeTimers();

beforeEach(() => {
  jest.restoreAllMocks();
  store.dispatch(plainAction("APP_CLEAN_VISIBLE", undefined));
});

test("a status event redraws only the card that shows it", async () => {
  load(1000);
  await openDashboard();
  drawn = [];
  await act(async () => {
    store.dispatch(updateStatus(2, "status", "on"));
  });
  expect(screen.getByText("2 is on")).toBeTruthy();
  expect(drawn).toEqual([2]);
});

test("the order of the cards is kept after a sign-out", async () => {
  await setOrderedList("all", []);
  load(3);
  await openDashboard();
  const order = await getOrderedList("all");
  expect(order).toHaveLength(3);
  await act(async () => {
    store.dispatch(plainAction("APP_CLEAN_VISIBLE", undefined));
  });
  expect(screen.queryByText("2 is off")).toBeNull();
  expect(await getOrderedList("all")).toEqual(order);
});

test.each([
  ["stays away once the cloud has deleted it", 200, false],
  ["comes back when the cloud refuses", 409, true],
])("a device that the user deletes %s", async (_, errCode, isBack) => {
  const deleteObject = jest.spyOn(Api, "deleteObject").mockResolvedValue({ errCode });
  const getObjects = jest.spyOn(Api, "getObjects").mockImplementation(async () => {
    load(3);
    return { errCode: 200 };
  });
  load(3);
  await openDashboard();

  await fireEvent.press(screen.getByLabelText("Device 2: Details"));
  await fireEvent.press(await screen.findByText("Delete object"));
  await fireEvent.press(screen.getByText("Cancel"));
  expect(deleteObject).not.toHaveBeenCalled();

  await fireEvent.press(await screen.findByText("Delete object"));
  await fireEvent.press(screen.getByText("DELETE"));
  await waitFor(() => expect(deleteObject.mock.calls).toEqual([[2]]));
  await waitFor(() => expect(screen.queryByText("2 is off") !== null).toBe(isBack));
  expect(getObjects).toHaveBeenCalledTimes(isBack ? 1 : 0);
});

test("the list of heaters also holds boilers and regulations, and opens the details of the pressed one", async () => {
  const named = (id: number, typeName: string, fields: Partial<ServerObject> = {}) => ({
    ...device(id),
    typeName,
    ...fields,
  });
  const appId = (value: string) => ({ statuses: [{ name: "__app_id", value }] });
  const objects = [
    named(1, "KavelaHeater"),
    named(2, "KavelaLight"),
    named(3, "application", appId("kavela_thermostat")),
    named(4, "application", appId("Thermostat")),
    named(5, "KavelaBoiler"),
  ];
  store.dispatch(plainAction("OBJECTS:GET", { objects, gateways: {} }));
  await renderInApp(<FamilyStack type="HEATER" />);
  await screen.findByText("Device 5");
  const names = screen.getAllByText(/^Device \d$/).map(({ props }) => props.children);
  expect(names).toEqual(["Device 5", "Device 1", "Device 3"]);

  await fireEvent.press(screen.getByLabelText("Device 5: Details"));
  await screen.findByText("Programming");
  expect(screen.getByText("Device 5")).toBeTruthy();
  expect(screen.queryByText("Device 1")).toBeNull();
});

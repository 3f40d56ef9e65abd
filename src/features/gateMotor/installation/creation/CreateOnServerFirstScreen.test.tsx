import { useNavigation, useRoute } from "@react-navigation/native";
import { act, fireEvent, render } from "@testing-library/react-native";
import "@/i18n";
import type { ServiceResult } from "@/cloud/results";
import { createAppStore } from "@/cloud/store";
import { links } from "@/platform/links";
import { plainAction } from "@/store/actions";
import { injectStore } from "@/store/appStore";
import { ThemeContextProvider } from "@/theme";
import { GlobalModalContextProvider } from "@/ui/modal/GlobalModalContext";
import { fakeBoard } from "../../testing/fakeBoard";
import { CreateOnServerFirstScreen } from "./CreateOnServerFirstScreen";

jest.mock("@react-navigation/native", () => ({
  ...jest.requireActual("@react-navigation/native"),
  useNavigation: jest.fn(),
  useRoute: jest.fn(),
  useIsFocused: () => true,
}));
jest.mock("@/shell/navigation/useLeaveWizard", () => ({ useLeaveWizard: () => mockLeave }));
jest.mock("@/shell/UserContext", () => ({ useUser: () => ({ email: "ann@home.test" }) }));
jest.mock("@/platform/links", () => ({ links: { openMail: jest.fn() } }));

const mockLeave = jest.fn();
const navigate = jest.fn();
const setResumeItemId = jest.fn();
const disconnectWifi = jest.fn(async () => undefined);

const store = createAppStore();
beforeAll(() => injectStore(store));

beforeEach(() => {
  jest.useFakeTimers({ now: new Date(2026, 11, 20, 15, 4, 5) });
  jest.clearAllMocks();
  jest.mocked(useNavigation).mockReturnValue({ navigate, goBack: jest.fn(), isFocused: () => true });
  const params = { next: "AddMotorTest", goBackDestination: "AddGenericProduct" };
  jest.mocked(useRoute).mockReturnValue({ key: "", name: "", params });
});
afterEach(() => jest.useRealTimers());

/** Opens the page and presses "Identify". The cloud answers each attempt with the next of `results`. */
async function identify(...results: ServiceResult[]) {
  const doCreateOnServer = jest.fn(async () => results.shift() as ServiceResult);
  const { wrapper } = fakeBoard({ BOARD_ID: "4381" }, { doCreateOnServer, setResumeItemId, disconnectWifi });
  const view = await render(
    <ThemeContextProvider>
      <GlobalModalContextProvider>
        <CreateOnServerFirstScreen />
      </GlobalModalContextProvider>
    </ThemeContextProvider>,
    { wrapper },
  );
  const press = async (name: string) => {
    await act(async () => void fireEvent.press(view.getByText(name)));
  };
  await press("Identify");
  return { view, press };
}

test("when the cloud has created the board's record, the board forgets its Wi-Fi, and the next step opens", async () => {
  await identify({ errCode: 200, id: 7 });
  expect(disconnectWifi).toHaveBeenCalled();
  expect(setResumeItemId).toHaveBeenCalledWith(7);
  expect(navigate).toHaveBeenCalledWith("AddMotorTest", { itemId: 7 });
});

test("a board that is connected to the cloud already keeps its Wi-Fi", async () => {
  const gate = { id: 8, typeName: "Borvane", className: "Gate", name: "Gate", gw: { uri: "/7" } };
  const statuses = [{ name: "board_model", value: "QVN-438101" }];
  const objects = [{ ...gate, connected: true, statuses }];
  store.dispatch(plainAction("OBJECTS:GET", { objects, gateways: { 7: "System" } }));
  await identify({ errCode: 200, id: 8 });
  expect(disconnectWifi).not.toHaveBeenCalled();
});

test("when the cloud fails, the user can try again, or close the message and start over", async () => {
  const { view, press } = await identify({ errCode: -1 }, { errCode: 503 }, { errCode: 200, id: 7 });
  await press("Try again");
  await press("Close");
  await press("Identify");
  expect(navigate).toHaveBeenCalledWith("AddMotorTest", { itemId: 7 });
  expect(view.queryByText("An error has occurred")).toBeNull();
});

test("the page tells when the board is out of reach, and the user can try again", async () => {
  const { view, press } = await identify({ errCode: -1, errMsg: "board_not_read" }, { errCode: 200, id: 7 });
  view.getByText("The Bluetooth connection of your portal is not available");
  await press("Start again");
  expect(navigate).toHaveBeenCalledWith("AddMotorTest", { itemId: 7 });
});

test("when the board is already in the account, the wizard leads back to the home", async () => {
  const { press } = await identify({ errCode: 400, errMsg: "object_exists" });
  await press("To end");
  expect(mockLeave).toHaveBeenCalled();
});

test("a board of another account keeps its Wi-Fi, and the user can write to the customer service", async () => {
  const { view, press } = await identify({ errCode: 400, errMsg: "object_exists_elsewhere" });
  expect(disconnectWifi).not.toHaveBeenCalled();
  await press("OK");
  expect(links.openMail).not.toHaveBeenCalled();
  view.getByText(/Please contact customer service/);
  await press("OK");
  const body = expect.stringMatching(/(?=.*ann@home\.test)(?=.*4381)(?=.*20\/12\/2026, 15:04:0\d)/s);
  expect(links.openMail).toHaveBeenCalledWith(expect.objectContaining({ body }));
  expect(navigate).toHaveBeenCalledWith("AddGenericProduct");
});

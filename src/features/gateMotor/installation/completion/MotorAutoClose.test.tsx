import { useNavigation, useRoute } from "@react-navigation/native";
import { act, fireEvent, render } from "@testing-library/react-native";
import "@/i18n";
import { ThemeContextProvider } from "@/theme";
import { GlobalModalContextProvider } from "@/ui/modal/GlobalModalContext";
import { fakeBoard } from "../../testing/fakeBoard";
import { MotorAutoClose } from "./MotorAutoClose";

jest.mock("@react-navigation/native", () => ({
  ...jest.requireActual("@react-navigation/native"),
  useNavigation: jest.fn(),
  useRoute: jest.fn(),
  useIsFocused: () => true,
}));

const navigate = jest.fn();
const YES = "Yes, my gate will close automatically after 30 seconds";
const NO = "No, I prefer to press again to close it";

beforeEach(() => {
  jest.useFakeTimers();
  navigate.mockClear();
  jest.mocked(useNavigation).mockReturnValue({ navigate, goBack: jest.fn(), isFocused: () => true });
  jest.mocked(useRoute).mockReturnValue({ key: "", name: "", params: { next: "MotorGiveName" } });
});
afterEach(() => jest.useRealTimers());

async function ask() {
  const board = fakeBoard({ PHOTOCELL_OPEN_CHECK: "", GATE_MODE: "" });
  const view = await render(
    <ThemeContextProvider>
      <GlobalModalContextProvider>
        <MotorAutoClose />
      </GlobalModalContextProvider>
    </ThemeContextProvider>,
    { wrapper: board.wrapper },
  );
  const press = (name: string) => act(async () => void fireEvent.press(view.getByText(name)));
  const pass = (milliseconds: number) => act(() => jest.advanceTimersByTimeAsync(milliseconds));
  return { board, view, press, pass };
}

test('after "Yes", the wizard ignores a "No", and goes on when the board has kept the setting for four seconds', async () => {
  const { board, press, pass } = await ask();
  await press(YES);
  await press(NO);
  await pass(3999);
  expect(navigate).not.toHaveBeenCalled();
  await pass(1);
  expect(navigate).toHaveBeenCalledWith("MotorGiveName");
  expect(board.log).toEqual(["PHOTOCELL_OPEN_CHECK=1", "GATE_MODE=1"]);
});

test("when the board falls back to its old setting, the user is told, and the wizard goes on", async () => {
  const { board, view, press, pass } = await ask();
  await press(YES);
  board.values.GATE_MODE = "0";
  await pass(4000);
  expect(navigate).not.toHaveBeenCalled();
  view.getByText(/not possible/);
  await press("OK");
  expect(navigate).toHaveBeenCalledWith("MotorGiveName");
});

test("if the phone loses the board after the user's answer, the user can try again, and sees no refusal", async () => {
  const { board, view, press, pass } = await ask();
  await press(YES);
  board.setInReach(false);
  await pass(4000);
  expect(view.queryByText(/not possible/)).toBeNull();
  board.setInReach(true);
  await press("Start again");
  await pass(4000);
  expect(navigate).toHaveBeenCalledWith("MotorGiveName");
});

test("the user is told when the board doesn't answer, and can try again", async () => {
  const { board, view, press, pass } = await ask();
  board.setInReach(false);
  await press(NO);
  view.getByText("The Bluetooth connection of your portal is not available");
  board.setInReach(true);
  await press("Start again");
  await pass(0);
  expect(navigate).toHaveBeenCalledWith("MotorGiveName");
});

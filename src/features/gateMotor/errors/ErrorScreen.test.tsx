import { useRoute } from "@react-navigation/native";
import { render } from "@testing-library/react-native";
import { ThemeContextProvider } from "@/theme";
import { ErrorScreen } from "./ErrorScreen";

jest.mock("@react-navigation/native", () => ({
  ...jest.requireActual("@react-navigation/native"),
  useNavigation: () => ({ goBack: jest.fn() }),
  useRoute: jest.fn(),
}));

jest.mock("@/store/hooks", () => ({ useAppSelector: () => undefined }));

const SOLVED = "The problem is solved";

test.each([
  [
    "a fault with advice",
    23,
    [
      "ERROR CODE : 23",
      "The maximum operating time has been reached (60s).",
      "Check that the motors are engaged.",
      SOLVED,
    ],
  ],
  [
    "a fault without advice",
    90,
    ["ERROR CODE : 90", "The maximum number of remote controls has been reached", SOLVED],
  ],
  ["a fault with an empty advice", 72, ["ERROR CODE : 72", "Self-learning failed", "ok"]],
  ["a fault without a text", 99, ["ERROR CODE : 99", "Unknown Error", SOLVED]],
  [
    "a fault whose number is a text, as in push messages",
    "72",
    ["ERROR CODE : 72", "Self-learning failed", "ok"],
  ],
  ["an unknown fault", undefined, ["Unknown Error", SOLVED]],
])("the page explains %s", async (_, errorId, texts) => {
  jest
    .mocked(useRoute)
    .mockReturnValue({ key: "", name: "", params: errorId ? { params: { errorId } } : undefined });
  const view = await render(<ErrorScreen />, { wrapper: ThemeContextProvider });
  const [, , ...shown] = view.getAllByText(/./).map(({ props }) => props.children);
  expect(shown).toEqual(texts);
});

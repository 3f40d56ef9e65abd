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
    23,
    [
      "ERROR CODE : 23",
      "The maximum operating time has been reached (60s).",
      "Check that the motors are engaged.",
      SOLVED,
    ],
  ],
  // The next three faults have no advice, an empty advice, and no text at all.
  [90, ["ERROR CODE : 90", "The maximum number of remote controls has been reached", SOLVED]],
  [72, ["ERROR CODE : 72", "Self-learning failed", "ok"]],
  [99, ["ERROR CODE : 99", "Unknown Error", SOLVED]],
  // Push messages bring the number as a text.
  ["72", ["ERROR CODE : 72", "Self-learning failed", "ok"]],
  [undefined, ["Unknown Error", SOLVED]],
])("fault %p is explained", async (errorId, texts) => {
  jest
    .mocked(useRoute)
    .mockReturnValue({ key: "", name: "", params: errorId ? { params: { errorId } } : undefined });
  const view = await render(<ErrorScreen />, { wrapper: ThemeContextProvider });
  const [, , ...shown] = view.getAllByText(/./).map(({ props }) => props.children);
  expect(shown).toEqual(texts);
});

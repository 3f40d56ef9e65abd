import { act, fireEvent, render, waitFor } from "@testing-library/react-native";
import { useEffect } from "react";
import "@/i18n";
import type { Presence } from "@/platform/appPresence/types";
import { permissions } from "@/platform/permissions";
import { setPhoneOS } from "@/platform/phoneOS";
import { ThemeContextProvider } from "@/theme";
import { P } from "@/ui";
import { GlobalModalContextProvider } from "@/ui/modal/GlobalModalContext";
import { useDialog } from "@/ui/modal/useDialog";
import { usePermissionStep } from "./usePermissionStep";

const mockGoBack = jest.fn();
const mockListeners = new Set<(state: Presence) => void>();

jest.mock("@react-navigation/native", () => ({
  ...jest.requireActual("@react-navigation/native"),
  useNavigation: () => ({ canGoBack: () => true, goBack: mockGoBack }),
}));
jest.mock("@/platform/links", () => ({ links: { openAppSettings: jest.fn() } }));
jest.mock("@/platform/permissions", () => ({
  permissions: { check: jest.fn(), requestAll: async () => ({ "bluetooth-scan": "denied" }) },
}));
jest.mock("@/platform/appPresence", () => ({
  appPresence: {
    subscribe(listener: (state: Presence) => void) {
      mockListeners.add(listener);
      return () => mockListeners.delete(listener);
    },
  },
}));

function Wizard() {
  const askPermissions = usePermissionStep();
  useEffect(() => {
    askPermissions();
  }, [askPermissions]);
  return null;
}

function OtherScreen() {
  const dialog = useDialog();
  // biome-ignore lint/correctness/useExhaustiveDependencies: once, when the screen is opened.
  useEffect(() => {
    dialog.show(() => <P>Somebody rings</P>);
  }, []);
  return null;
}

const app = (screen: React.ReactNode) => (
  <ThemeContextProvider>
    <GlobalModalContextProvider>{screen}</GlobalModalContextProvider>
  </ThemeContextProvider>
);

test.each([
  ["refuses the permissions leaves the wizard", "I refuse", 1],
  ["closes the request for permissions without an answer stays in the wizard", "Close", 0],
])("a user who %s", async (_, answer, times) => {
  mockGoBack.mockClear();
  jest.mocked(permissions.check).mockResolvedValue(false);
  const view = await render(app(<Wizard />));
  const button = await view.findByRole("button", { name: answer });
  await act(async () => void fireEvent.press(button));
  await waitFor(() => expect(view.queryByRole("dialog")).toBeNull());
  expect(mockGoBack).toHaveBeenCalledTimes(times);
});

// An iPhone asks for a permission only once.
test("on an iPhone, a user who refused Bluetooth is offered the settings, and may also stay in the wizard", async () => {
  mockGoBack.mockClear();
  setPhoneOS("ios");
  jest.mocked(permissions.check).mockResolvedValue(false);
  const view = await render(app(<Wizard />));
  await view.findByText(/not allowed Kyvo to use Bluetooth/);
  view.getByText("Show permissions");
  await act(async () => void fireEvent.press(view.getByRole("button", { name: "Close" })));
  await waitFor(() => expect(view.queryByRole("dialog")).toBeNull());
  expect(mockGoBack).not.toHaveBeenCalled();
  setPhoneOS("android");
});

test("permissions that are given after the user has left the wizard don't close another screen's dialog", async () => {
  jest.mocked(permissions.check).mockResolvedValue(false);
  const view = await render(app(<Wizard />));
  for (const button of ["I accept", "Show permissions"]) {
    const label = await view.findByText(button);
    await act(async () => void fireEvent.press(label));
  }
  expect(mockListeners.size).toBe(1);

  await view.rerender(app(<OtherScreen />));
  jest.mocked(permissions.check).mockResolvedValue(true);
  await act(async () => {
    for (const listener of mockListeners) listener("active");
  });
  view.getByText("Somebody rings");
});

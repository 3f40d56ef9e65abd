import { act, renderHook, screen, waitFor } from "@testing-library/react-native";
import type { ReactNode } from "react";
import { Provider } from "react-redux";
import { store } from "@/cloud/store";
import "@/i18n";
import { permissions } from "@/platform/permissions";
import { setPhoneOS } from "@/platform/phoneOS";
import { position } from "@/platform/position";
import { wifi } from "@/platform/wifi";
import { plainAction } from "@/store/actions";
import { ThemeContextProvider } from "@/theme";
import { GlobalModalContextProvider } from "@/ui/modal/GlobalModalContext";
import { useCurrentWifi } from "./useCurrentWifi";

jest.mock("@/platform/position", () => ({ position: { find: jest.fn() } }));
jest.mock("@/platform/wifi", () => ({ wifi: { current: jest.fn() } }));
jest.mock("@react-navigation/native", () => ({
  ...jest.requireActual("@react-navigation/native"),
  useNavigation: () => ({ isFocused: () => false }),
}));

const wrapper = ({ children }: { children: ReactNode }) => (
  <Provider store={store}>
    <ThemeContextProvider>
      <GlobalModalContextProvider>{children}</GlobalModalContextProvider>
    </ThemeContextProvider>
  </Provider>
);
const here = { latitude: 50, longitude: 4 };
const join = (type: string) =>
  store.dispatch(
    plainAction("UPDATE_CONNECTIVITY", { isConnected: true, isWifiEnabled: type === "wifi", type } as never),
  );

beforeEach(() => join("wifi"));

test.each([
  ["the Wi-Fi's name is found", here, { ssid: "Maison", bssid: "02:00" }, "Maison", undefined],
  ["the user is told when the Wi-Fi's name is hidden", here, {}, undefined, /smartphone WiFi/],
  [
    "the user is told when the phone hides its position",
    { reason: "refused" },
    { ssid: "Maison" },
    undefined,
    /must be activated/,
  ],
  [
    "the user is told when the phone is slow to find its position",
    { reason: "too-late" },
    {},
    undefined,
    /not responding/,
  ],
] as const)("%s", async (_, answer, network, ssid, news) => {
  jest.mocked(position.find).mockResolvedValue(answer);
  jest.mocked(wifi.current).mockResolvedValue(network);
  const { result } = await renderHook(useCurrentWifi, { wrapper });
  await waitFor(() => expect(result.current.current?.ssid).toBe(ssid));
  if (news) await screen.findByText(news);
  else expect(screen.queryByText("OK")).toBeNull();
});

test("on an iPhone, too, the user is asked whether the app may know the position", async () => {
  setPhoneOS("ios");
  jest.mocked(permissions.request).mockClear();
  jest.mocked(position.find).mockResolvedValue(here);
  jest.mocked(wifi.current).mockResolvedValue({ ssid: "Maison" });
  const { result } = await renderHook(useCurrentWifi, { wrapper });
  await waitFor(() => expect(result.current.current?.ssid).toBe("Maison"));
  expect(permissions.request).toHaveBeenCalledWith("location");
  setPhoneOS("android");
});

test("a Wi-Fi that the phone leaves while the app looks up its name isn't shown", async () => {
  let tell = (_answer: typeof here) => {};
  jest.mocked(position.find).mockReturnValue(
    new Promise((resolve) => {
      tell = resolve;
    }),
  );
  jest.mocked(wifi.current).mockResolvedValue({ ssid: "Maison" });
  const { result } = await renderHook(useCurrentWifi, { wrapper });
  await act(async () => {
    join("cellular");
  });
  await act(async () => tell(here));
  expect([result.current.current, result.current.search]).toEqual([undefined, undefined]);
});

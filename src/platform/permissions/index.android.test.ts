// biome-ignore lint/correctness/useReactNativePlatformComponents: the test of an Android file.
import { PermissionsAndroid, Platform } from "react-native";

const { permissions } = jest.requireActual<typeof import("./index.android")>("./index.android");

const location = ["ACCESS_FINE_LOCATION", "ACCESS_COARSE_LOCATION"];

test.each([
  [30, location, "denied"],
  [31, [...location, "BLUETOOTH_SCAN", "BLUETOOTH_CONNECT"], "granted"],
])("Android API %i: the app asks for %j; without location, search is %s", async (version, asked, search) => {
  jest.spyOn(Platform, "Version", "get").mockReturnValue(version);
  const put = jest.spyOn(PermissionsAndroid, "requestMultiple");
  put.mockImplementation(
    async (names) =>
      Object.fromEntries(
        names.map((name) => [name, name.includes("LOCATION") ? "denied" : "granted"]),
      ) as never,
  );
  const answers = await permissions.requestAll(["location", "bluetooth-scan", "bluetooth-connect"]);
  expect(answers).toEqual({ location: "denied", "bluetooth-scan": search, "bluetooth-connect": "granted" });
  expect(put.mock.lastCall?.[0].map((name) => name.replace("android.permission.", ""))).toEqual(asked);
});

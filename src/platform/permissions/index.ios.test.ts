import { Camera } from "expo-camera";
import BleManager from "react-native-ble-manager";
import notifee, { AuthorizationStatus } from "react-native-notify-kit";
import { permissions } from "./index.ios";

jest.mock("react-native-ble-manager", () => ({ __esModule: true, default: { checkState: jest.fn() } }));
jest.mock("expo-location", () => ({}));
jest.mock("expo-camera", () => ({
  Camera: { requestCameraPermissionsAsync: jest.fn(async () => ({ granted: true })) },
}));

test("on an iPhone, the app asks for the camera, and knows when Bluetooth or notifications were refused for good", async () => {
  expect(await permissions.request("camera")).toBe("granted");
  expect(Camera.requestCameraPermissionsAsync).toHaveBeenCalledTimes(1);

  jest.mocked(BleManager.checkState).mockResolvedValue("unauthorized" as never);
  expect(await permissions.check("bluetooth-scan")).toBe(false);
  expect(await permissions.request("bluetooth-connect")).toBe("never-ask-again");

  const authorizationStatus = AuthorizationStatus.DENIED;
  jest.spyOn(notifee, "getNotificationSettings").mockResolvedValue({ authorizationStatus } as never);
  expect(await permissions.request("notifications")).toBe("never-ask-again");
});

import * as Application from "expo-application";
import * as Device from "expo-device";
import { phoneOS } from "../phoneOS";
import type { DeviceInformation } from "./types";

export const device: DeviceInformation = {
  async uniqueId() {
    if (phoneOS() === "android") return Application.getAndroidId();
    return (await Application.getIosIdForVendorAsync()) ?? "";
  },
  // Where an Android phone's maker names the system's build, `Device.osName` is that.
  systemName: () => (phoneOS() === "ios" ? "iOS" : "Android"),
  systemVersion: () => Device.osVersion ?? "",
  deviceId: () => Device.modelId ?? Device.modelName ?? "",
  deviceName: async () => Device.deviceName ?? Device.modelName ?? "",
  appVersion: () => Application.nativeApplicationVersion ?? "",
  buildNumber: () => Application.nativeBuildVersion ?? "",
};

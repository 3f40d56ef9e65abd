import * as Location from "expo-location";
import { orAfter } from "@/timing";
import type { PhonePosition, PositionAnswer } from "./types";

const PATIENCE = 20_000;

async function locate(): Promise<PositionAnswer> {
  if (!(await Location.getForegroundPermissionsAsync()).granted) return { reason: "refused" };
  if (!(await Location.hasServicesEnabledAsync())) return { reason: "unavailable" };
  const { coords } = await Location.getCurrentPositionAsync();
  return { latitude: coords.latitude, longitude: coords.longitude };
}

export const position: PhonePosition = {
  find: (patience = PATIENCE) =>
    orAfter(
      patience,
      locate().catch((): PositionAnswer => ({ reason: "unavailable" })),
      { reason: "too-late" },
    ),
};

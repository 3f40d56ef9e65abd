import * as Location from "expo-location";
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
    new Promise((resolve) => {
      const timer = setTimeout(resolve, patience, { reason: "too-late" });
      locate()
        .catch((): PositionAnswer => ({ reason: "unavailable" }))
        .then((answer) => {
          clearTimeout(timer);
          resolve(answer);
        });
    }),
};

import { phoneBridge } from "../web/phoneBridge";
import type { PhonePosition, PositionAnswer } from "./types";

const PATIENCE = 20_000;
const reasons = ["refused", "unavailable", "too-late"] as const;

function askBrowser(timeout: number): Promise<PositionAnswer> {
  return new Promise((resolve) => {
    navigator.geolocation.getCurrentPosition(
      ({ coords }) => resolve({ latitude: coords.latitude, longitude: coords.longitude }),
      ({ code }) => resolve({ reason: reasons[code - 1] ?? "unavailable" }),
      { timeout },
    );
  });
}

export const position: PhonePosition = {
  find: (patience = PATIENCE) =>
    phoneBridge.state() ? phoneBridge.ask("position", { patience }) : askBrowser(patience),
};

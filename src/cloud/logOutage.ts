import { LOG } from "@/logger";
import { appState } from "@/store/appStore";

/** Whether the log tells already that the cloud is away. */
let isLogged = false;

/** Logs what fails first while the cloud is away: all that fails after it says the same. */
export function logOutage(...what: unknown[]) {
  if (!isLogged) LOG.error(...what);
  isLogged = true;
}

/** Called when the cloud has done what it was asked. An event channel that doesn't open is still an outage. */
export function noteSuccess() {
  isLogged &&= appState().network.serverIsDown;
}

import { registerRootComponent as register } from "expo";
import { phoneBridge } from "../web/phoneBridge";
import type { RegisterRootComponent } from "./types";

function isInFront(): boolean {
  const phone = phoneBridge.state();
  return !phone || (phone.foreground && !phone.showsCall);
}

export const registerRootComponent: RegisterRootComponent = (component) => {
  if (isInFront()) {
    register(component);
    return;
  }
  const stop = phoneBridge.on("state", () => {
    if (!isInFront()) return;
    stop();
    register(component);
  });
};

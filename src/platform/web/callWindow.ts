import { AppRegistry } from "react-native";
import { backButton } from "../backButton";
import { phoneBridge } from "./phoneBridge";

let close: (() => void) | undefined;

/** Runs another root component above the app, as the phone does for a full-screen call. */
export const callWindow = {
  isOpen: () => close !== undefined,

  open(component: string) {
    close?.();
    const layer = document.createElement("div");
    layer.style.cssText = "position: fixed; inset: 0; z-index: 9000; display: flex; background: #000";
    document.body.append(layer);
    // Subscribed before the component's own listeners, and so asked after them: the last word closes the call.
    const stopBack = backButton.subscribe(() => {
      callWindow.finish();
      return true;
    });
    // React Native Web answers the root it made, which React Native's types do not know.
    const root = AppRegistry.runApplication(component, { rootTag: layer }) as unknown as { unmount(): void };
    close = () => {
      close = undefined;
      stopBack();
      root.unmount();
      layer.remove();
    };
  },

  /** The phone then shows again what it showed before the call. */
  finish() {
    if (!close) return;
    close();
    if (phoneBridge.state()) phoneBridge.send({ type: "leave" });
  },
};

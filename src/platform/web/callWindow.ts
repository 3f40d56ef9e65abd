import { AppRegistry } from "react-native";
import { phoneBridge } from "./phoneBridge";

let close: (() => void) | undefined;

const isShown = () => phoneBridge.state()?.showsCall ?? true;

/** Runs another root component above the app, as the phone does for a full-screen call. */
export const callWindow = {
  /** The phone's own home screen, or the app's window, may cover it. */
  isInFront: () => close !== undefined && isShown(),

  open(component: string) {
    close?.();
    const layer = document.createElement("div");
    layer.style.cssText = "position: fixed; inset: 0; z-index: 9000; display: flex; background: #000";
    document.body.append(layer);
    const follow = () => {
      layer.style.visibility = isShown() ? "visible" : "hidden";
    };
    const stopFollowing = phoneBridge.on("state", follow);
    // React Native Web answers the root it made, which React Native's types do not know.
    const root = AppRegistry.runApplication(component, { rootTag: layer }) as unknown as { unmount(): void };
    close = () => {
      close = undefined;
      stopFollowing();
      root.unmount();
      layer.remove();
    };
  },

  /** The phone then shows again what it showed before the call. */
  finish() {
    if (!close) return;
    const wasInFront = callWindow.isInFront();
    close();
    if (wasInFront && phoneBridge.state()) phoneBridge.send({ type: "leave" });
  },
};

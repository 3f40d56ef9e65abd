import { useRef } from "react";
import type { AccessibilityActionEvent, ViewProps } from "react-native";

interface SlideKeys {
  stopCount: number;
  currentStop: () => number;
  /** Shows the thumb at a stop without reporting it. */
  preview: (stop: number) => void;
  /** Lets the thumb go where it stands. */
  confirm: () => void;
}

interface KeyEvent {
  key: string;
  preventDefault(): void;
}

/**
 * The slide for keyboards and screen readers: steps move the thumb, an activation lets it go. So a device gets no
 * command from the stops that are passed on the way.
 */
export function useSlideKeys({ stopCount, currentStop, preview, confirm }: SlideKeys): ViewProps {
  const stopBefore = useRef<number>(undefined);

  const step = (by: number) => {
    const current = currentStop();
    stopBefore.current ??= current;
    preview(Math.min(Math.max(current + by, 0), stopCount - 1));
  };
  const settle = () => {
    stopBefore.current = undefined;
  };
  const giveUp = () => {
    if (stopBefore.current !== undefined) preview(stopBefore.current);
    stopBefore.current = undefined;
  };

  const handlers: Record<string, () => void> = {
    ArrowLeft: () => step(-1),
    ArrowRight: () => step(1),
    // The gesture takes these two for a press and a release.
    Enter: settle,
    " ": settle,
    Escape: giveUp,
    decrement: () => step(-1),
    increment: () => step(1),
    activate: () => {
      settle();
      confirm();
    },
  };
  const browserKeys = {
    onKeyDown: (event: KeyEvent) => {
      const handle = handlers[event.key];
      if (!handle) return;
      event.preventDefault();
      handle();
    },
  };

  return {
    ...browserKeys,
    accessible: true,
    tabIndex: 0,
    role: "slider",
    onBlur: giveUp,
    accessibilityActions: [{ name: "decrement" }, { name: "increment" }, { name: "activate" }],
    onAccessibilityAction: ({ nativeEvent }: AccessibilityActionEvent) =>
      handlers[nativeEvent.actionName]?.(),
  };
}

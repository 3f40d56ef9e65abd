import type { AccessibilityActionEvent, ViewProps } from "react-native";

interface KeyEvent {
  key: string;
  preventDefault(): void;
}

const STEP = 10;

/** An upright slider for keyboards and screen readers. The step is positive upwards. */
export function levelKeys(step: (up: number) => void): ViewProps {
  const steps: Record<string, number> = {
    ArrowUp: STEP,
    ArrowRight: STEP,
    ArrowDown: -STEP,
    ArrowLeft: -STEP,
    Home: -100,
    End: 100,
    increment: STEP,
    decrement: -STEP,
  };
  const browserKeys = {
    onKeyDown: (event: KeyEvent) => {
      const by = steps[event.key];
      if (by === undefined) return;
      event.preventDefault();
      step(by);
    },
  };
  return {
    ...browserKeys,
    accessible: true,
    tabIndex: 0,
    role: "slider",
    accessibilityActions: [{ name: "decrement" }, { name: "increment" }],
    onAccessibilityAction: ({ nativeEvent }: AccessibilityActionEvent) =>
      step(steps[nativeEvent.actionName] ?? 0),
  };
}

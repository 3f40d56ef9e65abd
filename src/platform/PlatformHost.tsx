import { ToastHost } from "./toasts/ToastHost";

/** What the platform layer draws itself. Each root component mounts it once, as the last of its children. */
export function PlatformHost() {
  return <ToastHost />;
}

import { ToastHost } from "./toasts/ToastHost";

/**
 * The components that the platform layer draws itself. Each root component mounts this once, as the last of its
 * children.
 */
export function PlatformHost() {
  return <ToastHost />;
}

import type { ComponentType } from "react";

/** Called once, while the app is loaded. A phone that starts the app only to hand it a message doesn't draw it. */
export type RegisterRootComponent = (component: ComponentType) => void;

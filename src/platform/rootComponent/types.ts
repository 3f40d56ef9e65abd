import type { ComponentType } from "react";

/** Called once, while the app loads. A phone that starts the app only to hand it a message draws no component. */
export type RegisterRootComponent = (component: ComponentType) => void;

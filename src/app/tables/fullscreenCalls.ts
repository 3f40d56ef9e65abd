import type { ComponentProps } from "react";
import type { FullscreenCall } from "@/capabilities/doorCalls";
import { entriesOf } from "./kinds";
import { lazyWithProps } from "./lazy";

/** What a door shows over the lock screen while it rings, by type name. */
export const fullscreenCalls: Record<string, FullscreenCall> = entriesOf(
  ({ fullscreenCall }) =>
    fullscreenCall && lazyWithProps<ComponentProps<FullscreenCall>>(fullscreenCall, "black"),
);

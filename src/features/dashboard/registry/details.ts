import type { Details } from "./types";

/** Details page by display type or class name. */
export const objectDetails: Record<string, Details> = {};

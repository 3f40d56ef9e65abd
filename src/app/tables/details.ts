import type { Details, DetailsProps } from "@/device/contract";
import { entriesOf } from "./kinds";
import { lazyWithProps } from "./lazy";

/** Details page by display type or class name. */
export const details: Record<string, Details> = entriesOf(
  ({ page }) => page && lazyWithProps<DetailsProps>(page),
);

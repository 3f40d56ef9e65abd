import type { ComponentType } from "react";
import type { RecordId } from "@/cloud/types";
import { ErrorScreen } from "@/features/gateMotor";

export type RoutedPage = ComponentType<{ itemId?: RecordId }>;

/**
 * Pages that the routes "ProductDetails" and "ProductLevel3" open in place of a device's details, by application or
 * type name. They read the rest from the route's params.
 */
export const detailsPages: Record<string, RoutedPage> = { BorvaneError: ErrorScreen };
export const level3Pages: Record<string, RoutedPage> = { BorvaneError: ErrorScreen };

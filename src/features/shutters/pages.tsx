import { PlannedDevicePage } from "@/capabilities/scheduling/pages";
import type { DetailsProps } from "@/device/contract";
import { shutter } from "./kind";

export const TypeShutterDetails = (page: DetailsProps) => <PlannedDevicePage {...page} kind={shutter} />;

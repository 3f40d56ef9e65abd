import { PlannedDevicePage } from "@/capabilities/scheduling/pages";
import type { DetailsProps } from "@/device/contract";
import { plug } from "./kind";

export const TypePlugDetails = (page: DetailsProps) => <PlannedDevicePage {...page} kind={plug} />;

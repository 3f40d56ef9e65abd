import { PlannedDevicePage } from "@/capabilities/scheduling/pages";
import type { DetailsProps } from "@/device/contract";
import { gateModule } from "./kind";

export const TypeSentrixDetails = (page: DetailsProps) => <PlannedDevicePage {...page} kind={gateModule} />;

import { PlannedDevicePage } from "@/capabilities/scheduling/pages";
import type { DetailsProps } from "@/device/contract";
import { twoChannelLight } from "./kind";

export { TypeLightDetails } from "./TypeLightDetails";

export const Type2ChLightDetails = (page: DetailsProps) => (
  <PlannedDevicePage {...page} kind={twoChannelLight} />
);

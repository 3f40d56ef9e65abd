import type { RecordId } from "@/records/types";

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      ThermostatComponentUpdateInAll: { itemId: RecordId };
      ThermostatComponentUpdateInProductStack: { itemId: RecordId };
    }
  }
}

import type { DeviceRoute, SettingsRoute } from "@/device/routes";
import type { RecordId } from "@/records/types";

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      productsScreen: undefined;
      ProductDetails: DeviceRoute;
      ProductLevel3: DeviceRoute;
      ProductSettings: SettingsRoute;

      familyProducts: undefined;
      familyDetails: { itemId: RecordId; inFamily: true };
    }
  }
}

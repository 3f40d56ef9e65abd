import type { ProductCategory } from "@/config/catalogue/categories";
import type { ChosenProduct } from "@/device/routes";
import type { RecordId } from "@/records/types";

/** The Wi-Fi that a product shall join. */
export interface WifiAccess {
  currentSSID?: string;
  currentBSSID?: string;
  ssidPassword: string;
  kavelaObjectType?: string;
}

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      AddGenericProduct: undefined;
      SelectProductRound2: { productId: ProductCategory };
      AddProductInfos: ChosenProduct;
      AddProductWifi: ChosenProduct;
      AddProductSmartConfig: WifiAccess;
      AddWeather: ChosenProduct | undefined;

      GroupHome: { id?: RecordId } | undefined;
      GroupSelectType: { groupName: string };
      GroupSelectProducts: { groupName?: string; productType: string };
    }
  }
}

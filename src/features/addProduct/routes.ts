import type { ProductCategory } from "@/config/catalogue/categories";
import type { RecordId } from "@/records/types";

/** What the catalogue tells a wizard. */
export interface ChosenProduct {
  productId?: string;
}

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

      /** Wizards that other folders bring along. */
      AddBoilerEZSP: ChosenProduct;
      AddEzspBluetooth: ChosenProduct;
      AddThermostat: ChosenProduct;
      AddBluetoothMagic: ChosenProduct;
      AddGW_THERMOSTAT: ChosenProduct;

      GroupHome: { id?: RecordId } | undefined;
      GroupSelectType: { groupName: string };
      GroupSelectProducts: { groupName?: string; productType: string };
    }
  }
}

import type { FoundBoard, OnlineBoard, ScanParams } from "@/capabilities/boards/pages";
import type { ChosenProduct } from "@/device/routes";
import type { RouteTaking } from "@/shell/navigation/routes";

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      AddBluetoothMagic: ChosenProduct;
      AddGW_THERMOSTAT: ChosenProduct;
      BeforeStart: undefined;
      StartMagic: Partial<ScanParams> | undefined;
      Associate: ({ next?: RouteTaking<undefined> } & Partial<FoundBoard>) | undefined;
      AfterMagic: FoundBoard | undefined;
      WaitingForThermostat: OnlineBoard | undefined;
    }
  }
}

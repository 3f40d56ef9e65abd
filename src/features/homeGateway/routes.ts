import type {
  FoundBoard,
  NameParams,
  OnlineBoard,
  ScanParams,
  WifiSetupParams,
} from "@/capabilities/boards/pages";
import type { SettingsProps } from "@/device/contract";
import type { ChosenProduct } from "@/device/routes";
import type { RecordId } from "@/records/types";
import type { RouteTaking } from "@/shell/navigation/routes";

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      AddORBELLE: ChosenProduct & { itemId?: RecordId };

      /** The installation. */
      AddOrbelleGuide: ({ next?: RouteTaking<undefined> } & Partial<FoundBoard>) | undefined;
      AddOrbelleBluetoothPairing: Partial<ScanParams> | undefined;
      GiveName: (Partial<NameParams> & Partial<FoundBoard>) | undefined;
      AddQr: ({ skip?: RouteTaking<undefined> } & OnlineBoard) | undefined;
      CompleteOrbelle: { next?: RouteTaking<undefined> } | undefined;

      /** The settings. */
      AddOrbelleSettingsHome: SettingsProps | undefined;
      ResetOrbelle: undefined;
      AddOrbelleAdvancedParameters: Partial<WifiSetupParams> | undefined;
    }
  }
}

import type {
  FoundBoard,
  NameParams,
  OnlineBoard,
  ScanParams,
  WifiSetupParams,
} from "@/capabilities/boards/pages";
import type { SettingsProps } from "@/device/contract";
import type { RouteTaking } from "@/shell/navigation/routes";

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      AddORBELLE: { productId?: string };

      /** The installation. */
      AddOrbelleGuide: ({ next?: RouteTaking<undefined> } & Partial<FoundBoard>) | undefined;
      AddOrbelleBluetoothPairing: Partial<ScanParams> | undefined;
      GiveName: (Partial<NameParams> & Partial<FoundBoard>) | undefined;
      AddQr: ({ skip?: RouteTaking<undefined> } & OnlineBoard) | undefined;
      CompleteOrbelle: undefined;

      /** The settings. */
      AddOrbelleSettingsHome: SettingsProps | undefined;
      ResetOrbelle: undefined;
      AddOrbelleAdvancedParameters: Partial<WifiSetupParams> | undefined;
    }
  }
}

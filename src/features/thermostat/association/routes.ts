import type { FoundBoard, OnlineBoard, ScanParams } from "@/capabilities/boards/pages";
import type { RouteTaking } from "@/shell/navigation/routes";

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      BeforeStart: undefined;
      StartMagic: Partial<ScanParams> | undefined;
      Associate: ({ next?: RouteTaking<undefined> } & Partial<FoundBoard>) | undefined;
      AfterMagic: FoundBoard | undefined;
      WaitingForThermostat: OnlineBoard | undefined;
    }
  }
}

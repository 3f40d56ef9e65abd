import type { FoundBoard, ScanParams } from "@/capabilities/boards/pages";
import type { ChosenProduct } from "@/device/routes";
import type { RecordId } from "@/records/types";

type NewModule = ({ itemId?: RecordId } & Partial<FoundBoard>) | undefined;

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      /** The installation of a module. */
      AddWirepilotEZSP: (ChosenProduct & Partial<ScanParams>) | undefined;
      AddBoilerEZSP: ChosenProduct;
      AddEzspBluetooth: ChosenProduct;
      /** The search for any board, and its guide. */
      AddBlueToothScan: Partial<ScanParams> | undefined;
      AddGuide: FoundBoard | undefined;
      AddWirepiloteEZSP_Wizard_room: NewModule;
      AddWirepiloteEZSP_Wizard_name: NewModule;
      AddWirepiloteEZSP_Wizard_complete: NewModule;

      ProductProgram: { itemId: RecordId; title?: string; programActivated?: boolean; type?: string };
      ProductProgramDay: {
        itemId: RecordId;
        dayId: number;
        title?: string;
        type: string;
        ranges?: readonly unknown[];
      };
    }
  }
}

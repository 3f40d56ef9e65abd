import type { RecordId } from "@/records/types";

declare global {
  namespace ReactNavigation {
    interface RootParamList {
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

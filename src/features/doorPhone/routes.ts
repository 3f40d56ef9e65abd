import type { Opener } from "@/capabilities/doorCalls/pages";
import type { ChosenProduct } from "@/device/routes";
import type { RecordId } from "@/records/types";
import type { ArchiveCapture } from "./captures/archive";
import type { ConsoleCode } from "./wizard/readConsoleCode";

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      VdpSettings: { itemId: RecordId; title?: string; actions?: readonly Opener[] };
      VdpArchiveHome: { itemId: RecordId };
      VdpArchivePlayer: {
        itemId: RecordId;
        archiveDatas: ArchiveCapture;
        captures?: readonly ArchiveCapture[];
      };
      /** The same page as `VdpArchiveHome`, opened in the account area. */
      DeviceGallery: { itemId: RecordId };

      AddDoorKeeper: ChosenProduct;
      AddDoorKeeperStart: undefined;
      AddDoorKeeperReadQRCode: undefined;
      AddDoorKeeperRegister: ConsoleCode & { productId: string };
    }
  }
}

import { Api } from "@/cloud/Api";
import { changeSetup } from "@/cloud/commands/changeSetup";
import type { RecordId } from "@/records/types";
import { useAppSelector } from "@/store/hooks";
import { getObjectsByTypeName } from "@/store/selectors";

/** The account's first QR-code door bell. */
export function useQrExists() {
  const qrId = useAppSelector((state) => getObjectsByTypeName(state, "VDoorBell")[0]);

  /** The bell's calls offer to open this gate. Where the cloud refuses, the user is told. */
  const updateGate = async (gateId: RecordId) => {
    if (qrId === undefined) return;
    const gate = String(gateId);
    await changeSetup({ owner: qrId, path: ["deviceData", "gate"] }, gate, () =>
      Api.sendSetup(qrId, { gate }),
    );
  };
  return { qrId, updateGate };
}

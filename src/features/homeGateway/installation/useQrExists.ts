import { Api } from "@/cloud/Api";
import { changeSetup } from "@/cloud/commands/changeSetup";
import type { AnyId, RecordId } from "@/records/types";
import { useAppSelector } from "@/store/hooks";
import { getObjectById, getObjectsByTypeName } from "@/store/selectors";

/**
 * `qrId`: the account's first QR-code door bell. `gateName`: the gate that its calls open now, unless that is
 * `newGate`.
 */
export function useQrExists(newGate: RecordId | null | undefined) {
  const qrId = useAppSelector((state) => getObjectsByTypeName(state, "VDoorBell")[0]);
  const gateName = useAppSelector((state) => {
    const bell = getObjectById(state, qrId)?.deviceData as { gate?: AnyId } | undefined;
    return Number(bell?.gate) === newGate ? undefined : getObjectById(state, bell?.gate)?.name;
  });

  /** Makes the bell's calls open this gate. Resolves to whether the cloud took it; if not, the user is told. */
  const updateGate = async (gateId: RecordId): Promise<boolean> => {
    if (qrId === undefined) return false;
    const gate = String(gateId);
    return changeSetup({ owner: qrId, path: ["deviceData", "gate"] }, gate, () =>
      Api.sendSetup(qrId, { gate }),
    );
  };
  return { qrId, gateName, updateGate };
}

import { useTranslation } from "react-i18next";
import { useObject } from "@/device/useObject";
import type { RecordId } from "@/records/types";
import { useAppSelector } from "@/store/hooks";
import { getObjectsByTypeName } from "@/store/selectors";
import { OptionSwitch } from "./OptionSwitch";

/** Makes the home's first gate motor call for maintenance. */
export function BorvaneMaintenanceOption() {
  const [motorId] = useAppSelector((state) => getObjectsByTypeName(state, "Borvane"));
  return motorId === undefined ? null : <MaintenanceSwitch motorId={motorId} />;
}

function MaintenanceSwitch({ motorId }: { motorId: RecordId }) {
  const { t } = useTranslation();
  const { updateMaintenance } = useObject(motorId);
  return (
    <OptionSwitch
      option="motorMaintenance"
      title={t("account:TESTER_MOTOR_MAINTENANCE")}
      onChange={updateMaintenance}
    />
  );
}

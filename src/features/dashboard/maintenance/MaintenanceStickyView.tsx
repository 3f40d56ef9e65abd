import type { RecordId } from "@/cloud/types";
import { useAppSelector } from "@/store/hooks";
import { getMaintenance, getObjectById } from "@/store/selectors";
import { maintenanceCards } from "./maintenanceCards";

function TypeDynamicMaintenance({ itemId }: { itemId: RecordId }) {
  const typeName = useAppSelector((state) => getObjectById(state, itemId)?.typeName) ?? "";
  const Card = Object.hasOwn(maintenanceCards, typeName) ? maintenanceCards[typeName] : undefined;
  return Card ? <Card itemId={itemId} /> : null;
}

/** Stands above the device cards: one reminder for each device that needs upkeep. */
export function MaintenanceStickyView() {
  const ids = useAppSelector(getMaintenance);
  return ids.map((id) => <TypeDynamicMaintenance key={id} itemId={id} />);
}

import { memo } from "react";
import { shallowEqual } from "react-redux";
import { findEntry } from "@/config/findEntry";
import { deviceTables } from "@/device/deviceTables";
import type { RecordId } from "@/records/types";
import { useAppSelector } from "@/store/hooks";
import { getMaintenance, getObjectById, getObjectsByTypeName } from "@/store/selectors";
import type { RootState } from "@/store/state";

/** Read from the store, because a long list doesn't draw a device's card until it is scrolled to. */
function getDueDevices(state: RootState): RecordId[] {
  const due = getObjectsByTypeName(state, Object.keys(deviceTables.maintenanceCards).join(",")).filter(
    (id) => Number(getObjectById(state, id)?.maintenance?.interventionNeeded) === 1,
  );
  return [...new Set([...due, ...getMaintenance(state)])];
}

function TypeDynamicMaintenance({ itemId }: { itemId: RecordId }) {
  const typeName = useAppSelector((state) => getObjectById(state, itemId)?.typeName);
  const Card = findEntry(deviceTables.maintenanceCards, typeName);
  return Card ? <Card itemId={itemId} /> : null;
}

/**
 * Stands above the device cards: one reminder for each device that needs upkeep. Without `memo`, the list would draw it
 * again with every batch of cards.
 */
export const MaintenanceStickyView = memo(function MaintenanceStickyView() {
  const ids = useAppSelector(getDueDevices, shallowEqual);
  return ids.map((id) => <TypeDynamicMaintenance key={id} itemId={id} />);
});

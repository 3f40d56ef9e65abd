import { memo, useEffect } from "react";
import { shallowEqual } from "react-redux";
import { findEntry } from "@/config/findEntry";
import { deviceTables } from "@/device/deviceTables";
import type { RecordId } from "@/records/types";
import { maintenanceAdd } from "@/store/actions";
import { useAppDispatch, useAppSelector } from "@/store/hooks";
import { getMaintenance, getObjectById, getObjectsByTypeName } from "@/store/selectors";
import type { RootState } from "@/store/state";

function getDueDevices(state: RootState): RecordId[] {
  return getObjectsByTypeName(state, Object.keys(deviceTables.maintenanceCards).join(",")).filter(
    (id) => Number(getObjectById(state, id)?.maintenance?.interventionNeeded) === 1,
  );
}

/** Not left to the devices' cards, which a long list draws only once they are scrolled to. */
function useDueDevices() {
  const dispatch = useAppDispatch();
  const due = useAppSelector(getDueDevices, shallowEqual);
  useEffect(() => {
    for (const id of due) dispatch(maintenanceAdd(id));
  }, [due, dispatch]);
}

function TypeDynamicMaintenance({ itemId }: { itemId: RecordId }) {
  const typeName = useAppSelector((state) => getObjectById(state, itemId)?.typeName);
  const Card = findEntry(deviceTables.maintenanceCards, typeName);
  return Card ? <Card itemId={itemId} /> : null;
}

/**
 * Stands above the device cards: one reminder for each device that needs upkeep. The list would draw it again with
 * every batch of cards.
 */
export const MaintenanceStickyView = memo(function MaintenanceStickyView() {
  useDueDevices();
  const ids = useAppSelector(getMaintenance);
  return ids.map((id) => <TypeDynamicMaintenance key={id} itemId={id} />);
});

import { useMemo, useState } from "react";
import { getProductExtras } from "@/config/products";
import type { ActionArgument, AnyId, RecordId, StatusDictionary } from "@/records/types";
import { useAppGlobal } from "@/shell/AppContext";
import * as actions from "@/store/actions";
import { useAppDispatch, useAppSelector } from "@/store/hooks";
import { getObjectById, getObjectRuntimeDatas, getWidgetReference } from "@/store/selectors";
import { renameDevice } from "./commands/renameDevice";
import { getObjectSchedulerTasks } from "./tasks/readTasks";
import { useStatuses } from "./useStatuses";

export interface ActionFields {
  mArgs?: ActionArgument[];
  [field: string]: unknown;
}

interface SpecialTask {
  type: string;
  id: string;
  title: string;
}

export function grabSpecialsSchedularTasks(objectId: AnyId, tasks: SpecialTask[]) {
  return getObjectSchedulerTasks(tasks.map(({ type, id, title }) => [type, id, objectId, title]));
}

function useCommands(itemId: RecordId) {
  const dispatch = useAppDispatch();
  return useMemo(
    () => ({
      /** Resolves to whether the cloud took the name. */
      rename: (newName: string) => renameDevice(itemId, newName),
      /**
       * Stores a status as if the device had reported it. To show what a command will bring, use `expected` of
       * `commandOf`.
       */
      updateStatus: (statusName: string, value: StatusDictionary[string], recordId?: AnyId) => {
        dispatch(actions.updateStatus(recordId ?? itemId, statusName, value));
      },
      updateMaintenance: (flag: unknown) => {
        if (flag === true || flag === "1") dispatch(actions.maintenanceAdd(itemId));
        if (flag === false || flag === "0") dispatch(actions.maintenanceRemove(itemId));
      },
      grabSpecialsSchedularTasks: (tasks: SpecialTask[]) => grabSpecialsSchedularTasks(itemId, tasks),
    }),
    [itemId, dispatch],
  );
}

/**
 * One device as screens see it. A group shows the state of its first member in reach. `commandOf` tells a device what
 * it shall be, `impulseOf` what it shall do now; a group's commands go to all its members.
 */
export function useObject(itemId: RecordId) {
  const { getObjectMapped } = useAppGlobal();
  const record = useAppSelector((state) => getObjectById(state, itemId));
  const reference = useAppSelector((state) => getWidgetReference(state, itemId));
  const runtimeDatas = useAppSelector((state) => getObjectRuntimeDatas(state, itemId));
  const commands = useCommands(itemId);
  const { activeStatusesImages } = useStatuses(
    reference?.id ?? itemId,
    reference?.statusDictionary,
    reference?.typeName,
  );
  const [icon] = useState(() => (reference?.typeName ? getObjectMapped(reference.typeName) : reference?.img));

  return useMemo(
    () => ({
      itemId,
      objectDatas: record,
      widgetReferenceDatas: reference,
      name: record?.name,
      connected: record?.connected,
      /** False while the device is out of reach; for a group, while all its members are. */
      isPresent: reference?.connected,
      isHidden: record?.flags?.hidden,
      isComposite: record?.typeName === "composite",
      firstItem: reference && reference.id !== record?.id ? reference : undefined,
      statuses: reference?.statusDictionary,
      status: reference?.statusDictionary?.status,
      parameters: reference?.parameters,
      getStatus: (name: string) => record?.statusDictionary?.[name],
      hasAction: (name: string) => reference?.actions?.some((action) => action.name === name) ?? false,
      icon,
      activeStatusesImages,
      extraConfig: reference?.typeName ? getProductExtras(reference.typeName) : undefined,
      runtimeDatas,
      ...commands,
    }),
    [itemId, record, reference, runtimeDatas, icon, activeStatusesImages, commands],
  );
}

export type ObjectView = ReturnType<typeof useObject>;

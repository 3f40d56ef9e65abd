import { useMemo } from "react";
import type { ImageSourcePropType } from "react-native";
import { executeActionGeneric } from "@/capabilities/doorCalls";
import { Api } from "@/cloud/Api";
import { succeeded } from "@/cloud/results";
import { useObject } from "@/device/useObject";
import type { RecordId } from "@/records/types";
import { updateRuntimeDatas } from "@/store/actions";
import { useAppDispatch, useAppSelector } from "@/store/hooks";
import { getObjectsByTypeName } from "@/store/selectors";
import { readBell } from "./bellData";
import { useBellPicture } from "./bellPicture";
import { type BellForm, type QrPhotoData, saveBellForm, saveOptions } from "./bellSetup";

/** For a caller whom the server knows no id of. */
const UNNAMED_CALLER = "0d9b2f6e-5c1a-4e37-9a54-7f3b8c2e6d10";

/** Home gateways first, then gate motors. */
const GATES = "Orbelle_482350,Borvane";

/** Who came last, as the cloud has it now. */
async function getIdentity(itemId: RecordId) {
  const result = await Api.getObject(itemId);
  const { historyRaw, getContact } = readBell(succeeded(result) ? result.res?.data?.resource : undefined);
  const id = historyRaw[0]?.i ?? null;
  return { id, name: (id !== null && getContact(id)) || null };
}

/** A door bell as its screens see and drive it. */
export function useQrObject(itemId: RecordId) {
  const uObject = useObject(itemId);
  const dispatch = useAppDispatch();
  const { objectDatas, runtimeDatas } = uObject;
  const bell = useMemo(() => readBell(objectDatas), [objectDatas]);
  const gate = useObject(bell.gateId);
  const gates = useAppSelector((state) => getObjectsByTypeName(state, GATES, true));
  const picture = useBellPicture(itemId);

  const commands = useMemo(() => {
    const createIdentity = (id: string, name: string) =>
      saveOptions(itemId, { identities: { [id || UNNAMED_CALLER]: name } });
    return {
      /** Answers whether the cloud took the name. */
      createIdentity,
      deleteIdendity: (id: string) => createIdentity(id, ""),
      getIdentity: () => getIdentity(itemId),
      setTempImage: (image: ImageSourcePropType | undefined) => {
        dispatch(updateRuntimeDatas(itemId, "tempImage", image));
      },
      updateSettings: (values: BellForm, initial: BellForm, photo?: QrPhotoData) =>
        saveBellForm(itemId, values, initial, photo),
    };
  }, [itemId, dispatch]);

  return {
    ...uObject,
    ...bell,
    ...picture,
    ...commands,
    /** A photo that was chosen, but not saved yet. */
    tempImage: runtimeDatas?.tempImage as ImageSourcePropType | undefined,
    gates: gates.map(({ id, name }) => ({ label: name ?? "", value: id })),
    gateName: gate.name,
    gateType: gate.objectDatas?.typeName,
    gateConnected: gate.connected,
    gateObject: gate,
    actionGate: (actionName: string) => executeActionGeneric(bell.gateId, actionName),
  };
}

export type QrObject = ReturnType<typeof useQrObject>;

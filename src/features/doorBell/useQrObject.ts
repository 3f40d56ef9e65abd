import { useMemo } from "react";
import { Api } from "@/cloud/Api";
import { REQUEST_TIMEOUT } from "@/cloud/http";
import { useObject } from "@/device/useObject";
import type { PickedPhoto } from "@/platform/photos/types";
import type { RecordId } from "@/records/types";
import { useAppSelector } from "@/store/hooks";
import { getObjectsByTypeName } from "@/store/selectors";
import { readBell } from "./bellData";
import { useBellPicture } from "./bellPicture";
import { type BellForm, changeBellForm, changePhoto, nameCaller } from "./bellSetup";

/** Stands in for the id of a caller who has none. */
const UNNAMED_CALLER = "0d9b2f6e-5c1a-4e37-9a54-7f3b8c2e6d10";

/** The types of devices that a door bell can open: home gateways first, then gate motors. */
const GATE_TYPES = "Orbelle_482350,Borvane";

/** Asks the cloud for the last caller. The record in the store may not know of that call yet. */
async function readLastCaller(itemId: RecordId) {
  const { historyRaw, getContact } = readBell(await Api.readRecord(itemId, REQUEST_TIMEOUT));
  const id = historyRaw[0]?.i ?? null;
  return { id, name: (id !== null && getContact(id)) || null };
}

/** A door bell as its screens see and drive it. */
export function useQrObject(itemId: RecordId) {
  const uObject = useObject(itemId);
  const { objectDatas } = uObject;
  const bell = useMemo(() => readBell(objectDatas), [objectDatas]);
  const gate = useObject(bell.gateId);
  const gates = useAppSelector((state) => getObjectsByTypeName(state, GATE_TYPES, true));
  const picture = useBellPicture(itemId);

  const commands = useMemo(
    () => ({
      createIdentity: (id: string, name: string) => nameCaller(itemId, id || UNNAMED_CALLER, name),
      deleteIdendity: (id: string) => nameCaller(itemId, id || UNNAMED_CALLER, ""),
      getIdentity: () => readLastCaller(itemId),
      updateSettings: (changes: BellForm) => changeBellForm(itemId, changes),
      changePhoto: (photo: PickedPhoto, onTaken: () => void) => changePhoto(itemId, photo, onTaken),
    }),
    [itemId],
  );

  return {
    ...uObject,
    ...bell,
    ...picture,
    ...commands,
    gates: gates.map(({ id, name }) => ({ label: name ?? "", value: id })),
    gateName: gate.name,
    gateConnected: gate.connected,
  };
}

export type QrObject = ReturnType<typeof useQrObject>;

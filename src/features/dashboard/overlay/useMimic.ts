import { findEntry } from "@/config/findEntry";
import { disguiseEnabled } from "@/config/products";
import type { AnyId } from "@/records/types";
import { useAppSelector } from "@/store/hooks";
import { getUser } from "@/store/selectors";

const getAvailableDisguises = (typeName: string) => findEntry(disguiseEnabled, typeName);

const canDisguise = (typeName: string) => getAvailableDisguises(typeName) !== undefined;

/** Tells which devices may be shown as another type, and which type was chosen for them. */
export function useMimic() {
  const { isTester } = useAppSelector(getUser);
  const runtimeDatas = useAppSelector(({ objects }) => objects.runtimeDatas);
  const getDisguiseType = (itemId: AnyId) => runtimeDatas[itemId]?.disguiseType;
  return { isTester, canDisguise, getAvailableDisguises, disguiseType: getDisguiseType, getDisguiseType };
}

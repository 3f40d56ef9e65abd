import { normaliseObjectsVelta } from "@/records/normaliseObjects";
import type { GatewayMap, ServerObject } from "@/records/types";
import type { AppStore } from "@/store/types";

/** Converts the cloud's records into those of the store, with the gateways and devices that the store knows. */
export function normaliseRecords(
  { getState }: Pick<AppStore, "getState">,
  datas: ServerObject[],
  gateways?: GatewayMap,
) {
  const { gatewaysById, entities } = getState().objects;
  return normaliseObjectsVelta({
    datas,
    gateways: gateways ?? gatewaysById,
    findObject: (id) => entities.objects.get(id),
  });
}

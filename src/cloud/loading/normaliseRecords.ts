import { normaliseObjectsVelta } from "@/records/normaliseObjects";
import type { GatewayMap, ServerObject } from "@/records/types";
import type { AppStore } from "@/store/types";

/** Reads records as the cloud sends them, with what the store knows already. */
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

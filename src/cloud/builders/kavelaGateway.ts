import { getObjectById, getObjectsByTypeName } from "@/store/selectors";
import type { RootState } from "@/store/state";

const GATEWAY_MARK = "Kavela";

/** The name of the gateway to which the maker's own radio devices belong; empty when there is none. */
export function dataGetKavelaGateway(state: RootState): string {
  for (const id of getObjectsByTypeName(state, "Gateway")) {
    const { name, realName } = getObjectById(state, id) ?? {};
    const marked = [name, realName].find((text) => text?.includes(GATEWAY_MARK));
    if (marked) return marked;
  }
  return "";
}

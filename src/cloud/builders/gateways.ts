import type { ListBody, RecordId } from "@/records/types";
import * as objectService from "../objectService";
import { type ServiceResult, succeeded } from "../results";

interface GatewayRecord {
  id: RecordId;
  /** The key that it was registered with. */
  realName: string;
}

type GatewayPage = ListBody<GatewayRecord> & { pages?: number };

const getGatewayPage = (page: number): Promise<ServiceResult<GatewayPage>> =>
  objectService.get("gateway", undefined, `page=${page}`);

/** Registers a product that is a gateway of its own. Refused with "name_exists" or "unknown_key". */
export const addGateway = (name: string, generatedKey: string) =>
  objectService.add("gateway", { name, generatedKey });

/** Also deletes the devices that are connected through the gateway. */
export const deleteGateway = (id: RecordId) => objectService.remove("gateway", id);

/** The account's gateway that has this key, or `false`; `undefined` when the list couldn't be read to its end. */
export async function findGatewayWithKey(key: string): Promise<RecordId | false | undefined> {
  const first = await getGatewayPage(1);
  if (!succeeded(first)) return undefined;
  let isWhole = true;
  // Reads one page more than the cloud has counted: a gateway that is added during the reading may begin a new page.
  const last = Number(first.res?.data?.pages ?? 0) + 1;
  for (let page = 1; page <= last; page += 1) {
    const result = await getGatewayPage(page);
    isWhole &&= succeeded(result);
    const entries = succeeded(result) ? result.res?.data?.content : undefined;
    const found = entries?.findLast(({ resource }) => resource?.realName === key);
    if (found) return found.resource.id;
  }
  return isWhole ? false : undefined;
}

import { Api } from "@/cloud/Api";
import { changeSetup } from "@/cloud/commands/changeSetup";
import type { RecordId } from "@/records/types";

/**
 * Renames a device, which shows at once. Resolves to whether the cloud took the name. `isQuiet`: the page itself tells
 * the user of a failure.
 */
export const renameDevice = (id: RecordId, name: string, isQuiet = false): Promise<boolean> =>
  changeSetup({ owner: id, path: ["name"] }, name, () => Api.renameObject(id, name), { isQuiet });

import { Api } from "@/cloud/Api";
import { changeSetup } from "@/cloud/commands/changeSetup";
import type { RecordId } from "@/records/types";

/**
 * Gives a device another name, which shows at once. Answers whether the cloud took it. `isQuiet`: the page itself tells
 * that it didn't.
 */
export const renameDevice = (id: RecordId, name: string, isQuiet = false): Promise<boolean> =>
  changeSetup({ owner: id, path: ["name"] }, name, () => Api.renameObject(id, name), isQuiet);

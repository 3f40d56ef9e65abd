import { Api } from "@/cloud/Api";
import { changeSetup } from "@/cloud/commands/changeSetup";
import type { RecordId } from "@/records/types";

/** Switches a device's task on or off. It shows at once. Answers whether the server took it. */
export const setTaskActivated = (device: RecordId, owner: RecordId, isActivated: boolean) =>
  changeSetup({ owner, path: ["flags", "deactivated"], device }, !isActivated, () =>
    Api.updateObjectFlags(owner, { deactivated: !isActivated }),
  );

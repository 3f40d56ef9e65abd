import { Api } from "@/cloud/Api";
import { answerOf } from "@/cloud/aims/recordAims";
import type { AimAnswer } from "@/cloud/aims/types";
import type { RecordId } from "@/records/types";
import { plainAction } from "@/store/actions";
import { appStore } from "@/store/appStore";

/** Switches a task on or off. Updates the store, too, because the cloud reports the change only to other phones. */
export async function switchTask(id: RecordId, isActivated: boolean): Promise<AimAnswer> {
  const answer = answerOf(await Api.updateObjectFlags(id, { deactivated: !isActivated }));
  if (answer === "done")
    appStore().dispatch(
      plainAction("FLAGS_DIRECTS", { ids: [id], flag: "deactivated", value: !isActivated }),
    );
  return answer;
}

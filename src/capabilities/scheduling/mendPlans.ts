import { Api } from "@/cloud/Api";
import { succeeded } from "@/cloud/results";
import { watchSignOut } from "@/cloud/session/signOuts";
import { plainAction } from "@/store/actions";
import { appState, appStore } from "@/store/appStore";
import { moveLostPlans } from "./city/leaveCity";
import { getOrphans } from "./tasks/orphans";

/** Deletes what is planned for devices that exist no more. Answers whether none of it is left. */
async function endOrphans(): Promise<boolean> {
  const hasSignedOut = watchSignOut();
  let isDone = true;
  for (const [device, plans] of getOrphans(appState())) {
    // The phone may not know a device that the home has.
    const isGone = !hasSignedOut() && (await Api.unlessDeleted(device)) === undefined;
    const isEnded = isGone && !hasSignedOut() && succeeded(await Api.deleteObjects(plans));
    if (isEnded) appStore().dispatch(plainAction("OBJECTS::REPLACE", { removed: plans, datas: [] }));
    isDone &&= isEnded;
  }
  return isDone;
}

/**
 * Brings an end to the plans whose device exists no more, and has those whose city has gone follow the sun of the
 * present one. Answers whether none is left.
 */
export async function mendPlans(): Promise<boolean> {
  const areEnded = await endOrphans();
  return (await moveLostPlans()) && areEnded;
}

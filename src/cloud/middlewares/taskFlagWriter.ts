import type { AnyId } from "@/records/types";
import { type ActionPayloads, plainAction } from "@/store/actions";
import type { RootState } from "@/store/state";
import type { AppDispatch } from "@/store/types";
import { updateObjectFlags } from "../builders/updating";
import { succeeded } from "../results";

interface StoreAccess {
  dispatch: AppDispatch;
  getState: () => RootState;
}

/**
 * Switches the tasks of a heating programme off or on, one request after the other. The store shows the
 * wish at once, and what the server holds once it has refused.
 */
export function createTaskFlagWriter({ dispatch, getState }: StoreAccess) {
  const wanted = new Map<string, boolean>();
  const held = new Map<string, boolean>();
  const refused = new Set<string>();
  let writing: Promise<void> | undefined;

  const show = (ids: AnyId[], value: boolean) =>
    dispatch(plainAction("FLAGS_DIRECTS", { ids, flag: "deactivated", value }));

  async function write() {
    for (const [id, deactivated] of wanted) {
      wanted.delete(id);
      const result = await updateObjectFlags(id, { deactivated });
      if (succeeded(result)) held.set(id, deactivated);
      // A newer wish for the same task decides what is shown.
      else if (!wanted.has(id)) {
        refused.add(id);
        show([id], held.get(id) ?? false);
      }
    }
    held.clear();
    writing = undefined;
  }

  /** Answers whether the server has taken every wish. Of several callers only one hears of a refusal. */
  return async ({ taskIds, flagValue }: ActionPayloads["HEATER::PROGRAM::DEACTIVATE"]) => {
    const ids = taskIds.map(String);
    for (const id of ids) {
      const flags = getState().objects.entities.objects.get(id)?.flags;
      if (!held.has(id)) held.set(id, flags?.deactivated === true);
      wanted.set(id, flagValue);
    }
    if (!ids.length) return true;
    show(ids, flagValue);
    writing ??= write();
    await writing;
    return !ids.filter((id) => refused.delete(id)).length;
  };
}

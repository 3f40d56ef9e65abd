import type { RecordId } from "@/records/types";
import { objectUpdateProperty } from "@/store/actions";
import { renameObject } from "../builders/updating";
import { appStore } from "../injectedStore";
import { readAgain } from "../loading/loadingQueue";
import { getObjectById } from "../lookups";
import { succeeded } from "../results";
import { isLatest, pursue, type Wish } from "./pursue";

/** The names that the cloud has for the devices that show another one. */
const held = new Map<RecordId, string | undefined>();

/** Gives a device a new name. It shows at once; a refused one gives way to the old name, and the user is told. */
export async function renameDevice(id: RecordId, name: string): Promise<boolean> {
  const show = (shown: string | undefined) => appStore().dispatch(objectUpdateProperty(id, "name", shown));
  const wish: Wish = {
    id,
    about: "name",
    show() {
      if (!held.has(id)) held.set(id, getObjectById(id)?.name);
      show(name);
    },
    async send() {
      const isTaken = succeeded(await renameObject(id, name));
      if (isTaken) held.set(id, name);
      return isTaken;
    },
    takeBack() {
      show(held.get(id));
      readAgain(id);
    },
  };
  const isTaken = await pursue(wish);
  if (isLatest(wish)) held.delete(id);
  return isTaken;
}

import type { RecordId } from "@/records/types";
import { plainAction, updateParameter } from "@/store/actions";
import { appStore } from "../injectedStore";
import { readAgain } from "../loading/loadingQueue";
import { getObjectById } from "../lookups";
import { type ServiceResult, succeeded } from "../results";
import { isLatest, pursue, type Wish } from "./pursue";

const READING_TIME = 2000;

/** What the cloud holds of the parameters that show another value. */
const held = new Map<string, unknown>();

function parameterOf(id: RecordId, name: string): unknown {
  const { parameters = {} } = getObjectById(id) ?? {};
  if (!Array.isArray(parameters)) return parameters[name];
  return parameters.find((parameter) => parameter.name === name)?.value;
}

/** Changes a setting of a device. It shows at once, the last wish wins, and a refused one gives way to the old value. */
export async function changeParameter(
  id: RecordId,
  name: string,
  value: unknown,
  send: () => Promise<ServiceResult>,
): Promise<boolean> {
  const { dispatch } = appStore();
  const key = `${id} ${name}`;
  const endWish = () => dispatch(plainAction("OBJECT::WISH::PARAMETER::END", { objectId: id, name }));
  const wish: Wish = {
    id,
    about: name,
    show() {
      if (!held.has(key)) held.set(key, parameterOf(id, name));
      dispatch(plainAction("OBJECT::WISH::PARAMETER", { objectId: id, name, value }));
    },
    async send() {
      const isTaken = succeeded(await send());
      if (isTaken) held.set(key, value);
      return isTaken;
    },
    takeBack() {
      endWish();
      dispatch(updateParameter(id, name, held.get(key)));
      readAgain(id);
    },
  };
  const isTaken = await pursue(wish);
  if (isLatest(wish)) held.delete(key);
  // A reading that was asked for before the cloud took the change may still be on its way.
  if (isTaken) setTimeout(() => isLatest(wish) && endWish(), READING_TIME);
  return isTaken;
}

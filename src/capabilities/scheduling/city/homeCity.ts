import { Api } from "@/cloud/Api";
import { pursueAim } from "@/cloud/aims/pursueAim";
import { answerOf } from "@/cloud/aims/recordAims";
import { type AimKind, THE_HOME } from "@/cloud/aims/types";
import { type Answer, createOnce, isUnsettled } from "@/cloud/commands/createOnce";
import { succeeded } from "@/cloud/results";
import type { AnyId } from "@/records/types";
import { appState } from "@/store/appStore";
import { getCity } from "@/store/selectors";
import { newCity } from "./newCity";

interface City {
  name: string;
  placeId?: string;
}

/** Which city a home has. One that arrives late, after another was chosen, gives way to that one. */
export const homeCity: AimKind<City | null> = {
  name: "home city",

  async read() {
    if (!succeeded(await Api.getObjects())) return undefined;
    const city = getCity(appState());
    return city ? { name: city.name, placeId: city.realName?.replace(/^id-/, "") } : null;
  },

  async write({ wanted }) {
    // No home goes back to having none.
    if (!wanted?.placeId) return "refused";
    return answerOf(await createOnce(newCity(wanted.name, wanted.placeId)));
  },

  isSame: (held, city) => held?.placeId === city?.placeId,
};

/** Gives the home its city. */
export async function chooseCity(name: string, id: AnyId): Promise<Answer> {
  const placeId = String(id);
  const { subject } = newCity(name, placeId);
  let isThere = false;
  const isSaved = await pursueAim(homeCity, THE_HOME, (held) => {
    isThere = held?.placeId === placeId && !isUnsettled(subject);
    return isThere ? undefined : { name, placeId };
  });
  if (isThere) return { errCode: 400, errMsg: "object_exists" };
  return { errCode: isSaved ? 200 : -1 };
}

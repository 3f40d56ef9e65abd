import { Api } from "@/cloud/Api";
import { lookAfter, pursueAim } from "@/cloud/aims/pursueAim";
import { answerOf } from "@/cloud/aims/recordAims";
import { type AimKind, THE_HOME } from "@/cloud/aims/types";
import { type RestResult, succeeded } from "@/cloud/results";
import type { AnyId, StoredObject } from "@/records/types";
import { focusAddedProduct } from "@/store/actions";
import { appState, appStore } from "@/store/appStore";
import { getCities, getCity, getFormerCities } from "@/store/selectors";
import { formerCities, leaveCities } from "./leaveCities";

interface City {
  name: string;
  placeId?: string;
}

const toCity = ({ name, realName }: StoredObject): City => ({ name, placeId: realName?.replace(/^id-/, "") });

/** Deletes an older record of this city, which the home has just left. Resolves to whether it is gone. */
async function leaveTwin({ name, placeId }: City): Promise<boolean> {
  if (!succeeded(await Api.getObjects())) return false;
  const twin = getCities(appState()).find((city) => city.name === name || toCity(city).placeId === placeId);
  return !twin || (getFormerCities(appState()).includes(twin.id) && leaveCities());
}

/**
 * The home's city. Plans that follow the sun move there, and the former cities go. A city that arrives late, after
 * another one was chosen, gives way to that one.
 */
export const homeCity: AimKind<City | null> = {
  name: "home city",

  async read() {
    if (!succeeded(await Api.getObjects())) return undefined;
    const city = getCity(appState());
    return city ? toCity(city) : null;
  },

  async write({ wanted }, held) {
    // A home never goes back to having no city.
    if (!wanted?.placeId) return "refused";
    const { name, placeId } = wanted;
    if (held?.placeId === placeId) return "done";
    // The new city may arrive after it was called failed, or after the app was closed: the former ones still have to
    // go.
    await lookAfter(formerCities, THE_HOME);
    const create = () => Api.createWeatherObject(name, placeId);
    let city = await create();
    if (city && city.errMsg === "object_exists" && (await leaveTwin(wanted))) city = await create();
    // What is shown next is read from the store.
    if (succeeded(city) && city.id !== undefined) await Api.refreshOrAddObject(city.id);
    return answerOf(city);
  },

  isSame: (held, city) => held?.placeId === city?.placeId,
};

/** The city that the user was last told isn't saved. If it has arrived since, choosing it again counts as new. */
let unsaved: string | undefined;

/** Sets the home's city. */
export async function chooseCity(name: string, id: AnyId): Promise<RestResult> {
  const placeId = String(id);
  let isThere = false;
  const isSaved = await pursueAim(homeCity, THE_HOME, (held) => {
    isThere = held?.placeId === placeId && unsaved !== placeId;
    return isThere ? undefined : { name, placeId };
  });
  if (isThere) return { errCode: 400, errMsg: "object_exists" };
  unsaved = isSaved ? undefined : placeId;
  if (isSaved) {
    leaveCities();
    appStore().dispatch(focusAddedProduct(true));
  }
  return { errCode: isSaved ? 200 : -1 };
}

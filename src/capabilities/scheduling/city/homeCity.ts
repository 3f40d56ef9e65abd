import { Api } from "@/cloud/Api";
import { lookAfter, pursueAim } from "@/cloud/aims/pursueAim";
import { answerOf } from "@/cloud/aims/recordAims";
import { type AimKind, THE_HOME } from "@/cloud/aims/types";
import { type RestResult, succeeded } from "@/cloud/results";
import type { AnyId, StoredObject } from "@/records/types";
import { appState } from "@/store/appStore";
import { getCities, getCity, getFormerCities } from "@/store/selectors";
import { formerCities, leaveCities } from "./leaveCities";

interface City {
  name: string;
  placeId?: string;
}

const toCity = ({ name, realName }: StoredObject): City => ({ name, placeId: realName?.replace(/^id-/, "") });

/** Deletes this city's older record, if the home has left that city. Resolves to whether no such record is left. */
async function leaveTwin({ name, placeId }: City): Promise<boolean> {
  if (!succeeded(await Api.getObjects())) return false;
  const twin = getCities(appState()).find((city) => city.name === name || toCity(city).placeId === placeId);
  if (twin && !(getFormerCities(appState()).includes(twin.id) && (await leaveCities()))) return false;
  // The cloud may need a moment to delete a record that the app no longer shows.
  const last = twin ?? (await Api.findByName(name)).record;
  return !last || Api.isGone(last);
}

/**
 * The home's city. Plans that follow the sun move to it, and the former cities are deleted. A city that arrives late,
 * after another one was chosen, gives way to that one.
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
    // The request may seem to fail, or the app be closed, before the cloud creates the new city. The former ones still
    // have to be deleted then.
    await lookAfter(formerCities, THE_HOME);
    const create = () => Api.createWeatherObject(name, placeId);
    let city = await create();
    if (city && city.errMsg === "object_exists" && (await leaveTwin(wanted))) city = await create();
    // Loads the new record into the store, from which the next screen draws.
    if (succeeded(city) && city.id !== undefined) await Api.refreshOrAddObject(city.id);
    return answerOf(city);
  },

  isSame: (held, city) => held?.placeId === city?.placeId,
};

/** The place id of the city whose save failed last. If the city has arrived since, the user may choose it again. */
let unsaved: string | undefined;

export async function chooseCity(name: string, id: AnyId): Promise<RestResult> {
  const placeId = String(id);
  let isThere = false;
  const isSaved = await pursueAim(homeCity, THE_HOME, (held) => {
    isThere = held?.placeId === placeId && unsaved !== placeId;
    return isThere ? undefined : { name, placeId };
  });
  if (isThere) return { errCode: 400, errMsg: "object_exists" };
  unsaved = isSaved ? undefined : placeId;
  if (isSaved) leaveCities();
  return { errCode: isSaved ? 200 : -1 };
}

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

/** The home has just left this city, which stays until its last plan has moved. Answers whether it is gone. */
async function leaveTwin({ name, placeId }: City): Promise<boolean> {
  if (!succeeded(await Api.getObjects())) return false;
  const twin = getCities(appState()).find((city) => city.name === name || toCity(city).placeId === placeId);
  return !twin || (getFormerCities(appState()).includes(twin.id) && leaveCities());
}

/**
 * Which city a home has: the plans that follow the sun move there, and the former ones go. One that arrives late, after
 * another was chosen, gives way to that one.
 */
export const homeCity: AimKind<City | null> = {
  name: "home city",

  async read() {
    if (!succeeded(await Api.getObjects())) return undefined;
    const city = getCity(appState());
    return city ? toCity(city) : null;
  },

  async write({ wanted }, held) {
    // No home goes back to having none.
    if (!wanted?.placeId) return "refused";
    const { name, placeId } = wanted;
    if (held?.placeId === placeId) return "done";
    // The new city may arrive after it was called failed, or after the app was closed.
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

/** What was last called unsaved. Once it has arrived, it is new to its user all the same. */
let unsaved: string | undefined;

/** Gives the home its city. */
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

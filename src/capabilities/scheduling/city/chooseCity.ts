import { Api } from "@/cloud/Api";
import { lookAfter } from "@/cloud/aims/pursueAim";
import { type RestResult, succeeded } from "@/cloud/results";
import { appState } from "@/store/appStore";
import { getCities, getCity } from "@/store/selectors";
import { formerCity, leaveCity } from "./leaveCity";

type Creation = Pick<RestResult, "errCode" | "errMsg" | "id"> | false;

/**
 * Gives the home its city, whose record `create` makes: the plans that follow the sun move there, and the former cities
 * go.
 */
export async function chooseCity(
  name: string,
  create: () => Promise<Creation>,
): Promise<"created" | "exists" | "failed"> {
  const present = getCity(appState());
  // The new city may arrive after it was called failed, or after the app was closed.
  if (present) await lookAfter(formerCity, present.id);
  let former = getCities(appState());
  let result = await create();
  if (result && result.errMsg === "object_exists" && succeeded(await Api.getObjects())) {
    if (getCity(appState())?.name === name) return "exists";
    // The home has just left this city, which stays until its last plan has moved.
    former = getCities(appState());
    const twin = former.find((city) => city.name === name);
    if (twin && (await leaveCity(twin.id))) result = await create();
  }
  if (!succeeded(result)) return "failed";
  const { id: chosen } = result;
  for (const { id } of former) if (id !== chosen) leaveCity(id);
  return "created";
}

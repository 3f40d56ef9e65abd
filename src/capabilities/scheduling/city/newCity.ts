import { Api } from "@/cloud/Api";
import { lookAfter } from "@/cloud/aims/pursueAim";
import type { Creation } from "@/cloud/commands/createOnce";
import { succeeded } from "@/cloud/results";
import type { AnyId } from "@/records/types";
import { appState } from "@/store/appStore";
import { getCities, getCity } from "@/store/selectors";
import { formerCity, leaveCity } from "./leaveCity";

/** The city that a home is to have: the plans that follow the sun move there, and the former cities go. */
export function newCity(name: string, placeId: AnyId): Creation {
  const send = () => Api.createWeatherObject(name, placeId);
  return {
    subject: `city ${placeId}`,
    async send() {
      const present = getCity(appState());
      // The new city may arrive after it was called failed, or after the app was closed.
      if (present) await lookAfter(formerCity, present.id);
      const answer = await send();
      const isThere = answer && answer.errMsg === "object_exists";
      if (!isThere || !succeeded(await Api.getObjects()) || getCity(appState())?.name === name) return answer;
      // The home has just left this city, which stays until its last plan has moved.
      const twin = getCities(appState()).find((city) => city.name === name);
      return twin && (await leaveCity(twin.id)) ? send() : { errCode: answer.errCode };
    },
    find: (state) => (getCity(state)?.name === name ? getCity(state) : undefined),
    async complete(chosen) {
      for (const { id } of getCities(appState())) if (id !== chosen) leaveCity(id);
      return { errCode: 200 };
    },
  };
}

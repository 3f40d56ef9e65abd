import { type Call, fieldsOf, homeOf, listOf, type Route } from "../http/call";
import type { Preference } from "../world/records";
import { Refusal } from "../world/refusal";
import { uriOf } from "./resource";

function find(call: Call, { section, name }: Preference): Preference | undefined {
  return homeOf(call).preferences.find((known) => known.section === section && known.name === name);
}

function create(call: Call) {
  for (const preference of listOf<Preference>(call)) {
    if (find(call, preference)) {
      const path = `${preference.section}.${preference.name}`;
      throw new Refusal(409, "preference_exists", `The preference ${path} exists already.`);
    }
    const { section, name, value } = preference;
    homeOf(call).preferences.push({ section, name, value });
  }
  return {};
}

/** Preferences that do not exist yet are left alone: they are created by POST only. */
function update(call: Call) {
  for (const preference of listOf<Preference>(call)) {
    const known = find(call, preference);
    if (known) known.value = preference.value;
  }
  return {};
}

function remove(call: Call) {
  const home = homeOf(call);
  for (const preference of listOf<Preference>(call)) {
    const known = find(call, preference);
    home.preferences = home.preferences.filter((other) => other !== known);
  }
  return {};
}

export const preferenceRoutes: Route[] = [
  {
    method: "GET",
    path: "my/preferences",
    handle: (call) => ({
      content: homeOf(call).preferences.map((resource, index) => ({
        uri: uriOf(call.origin, "preferences", index),
        resource,
      })),
    }),
  },
  { method: "POST", path: "my/preferences", handle: create },
  { method: "PUT", path: "my/preferences", handle: update },
  { method: "DELETE", path: "my/preferences", handle: remove },
  {
    method: "PUT",
    path: "ass/authorization",
    handle: (call) => {
      homeOf(call).assistanceConsent = fieldsOf(call).consent === true;
      return {};
    },
  },
];

import { formatDistance } from "date-fns/formatDistance";
import { dateLocale } from "@/i18n/dateLocale";
import type { StoredObject } from "@/records/types";
import { cloudNow } from "@/timing";

/** How long ago an alert last reached a phone, as in "3 hours ago". */
export function lastSeenText({ statusDictionary }: StoredObject, language: string): string | undefined {
  const time = Number(statusDictionary._lastSeen);
  if (!time) return undefined;
  return formatDistance(time, cloudNow(), { addSuffix: true, locale: dateLocale(language) });
}

import type { StoredObject } from "@/records/types";

export function setParameter(record: StoredObject, name: string, value: unknown): StoredObject {
  const { parameters = [] } = record;
  if (!Array.isArray(parameters)) return { ...record, parameters: { ...parameters, [name]: value } };
  const isKnown = parameters.some((parameter) => parameter.name === name);
  return {
    ...record,
    parameters: isKnown
      ? parameters.map((parameter) => (parameter.name === name ? { name, value } : parameter))
      : [...parameters, { name, value }],
  };
}

/** Shows a setting that is on its way to the cloud. */
export function wishParameter(record: StoredObject, name: string, value: unknown): StoredObject {
  const wishedParameters = { ...record.wishedParameters, [name]: value };
  return { ...setParameter(record, name, value), wishedParameters };
}

export function endParameterWish(record: StoredObject, name: string): StoredObject {
  const { [name]: _, ...others } = record.wishedParameters ?? {};
  return { ...record, wishedParameters: Object.keys(others).length ? others : undefined };
}

/** A record that was read again keeps the settings that are still on their way. */
export function keepParameterWishes(read: StoredObject, before: StoredObject | undefined): StoredObject {
  const wished = Object.entries(before?.wishedParameters ?? {});
  return wished.reduce((record, [name, value]) => wishParameter(record, name, value), read);
}

import type { DeviceSetting, RecordId } from "@/records/types";
import { readSetting } from "@/store/reducers/settings";
import { answerOf } from "../aims/recordAims";
import type { AimKind } from "../aims/types";
import { renameObject } from "../builders";
import { textOf } from "../loading/arrivals";
import { readRecord } from "../loading/readRecord";

export const subjectOfSetting = (owner: RecordId, path: DeviceSetting) => JSON.stringify([owner, ...path]);

function readSubject(subject: string) {
  const [owner, ...path] = JSON.parse(subject) as [RecordId, ...DeviceSetting];
  return { owner, path };
}

/** One setting of a record, which may arrive late. */
export const settingAim: AimKind<{ value?: unknown }> = {
  name: "setting",
  async read({ subject }) {
    const { owner, path } = readSubject(subject);
    const record = await readRecord(owner);
    return record && { value: readSetting({ ...record, statusDictionary: record.statuses }, path) };
  },
  async write({ subject, wanted: { value } }) {
    const { owner, path } = readSubject(subject);
    if (path[0] === "name") return answerOf(await renameObject(owner, String(value)));
    // The other settings are sent in a different way for each kind of device, so the cloud's value stays.
    return "done";
  },
  isSame: (held, setting) => textOf(held.value) === textOf(setting.value),
};

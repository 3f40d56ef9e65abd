import { overlay } from "@/records/serverMap";
import type { OpenSetting, SettingPath } from "@/records/types";
import type { ActionOf } from "../actions";

/**
 * While a setting is on its way to the cloud, its record shows what the user chose. `openSettings` keeps the cloud's
 * value, which is shown again if the cloud refuses the new one.
 */

type SettingAction = ActionOf<"SETTING::WISH" | "SETTING::TAKEN" | "SETTING::END">;

interface Holder {
  openSettings?: readonly OpenSetting[];
}

type Named = { name: string; value: unknown };

export function readSetting(level: unknown, [key, ...rest]: SettingPath): unknown {
  if (key === undefined) return level;
  if (typeof level !== "object" || level === null) return undefined;
  // Devices have a list of parameters.
  if (Array.isArray(level)) return readSetting(level.find(({ name }: Named) => name === key)?.value, rest);
  return Object.hasOwn(level, key) ? readSetting((level as Record<string, unknown>)[key], rest) : undefined;
}

function withValue(level: unknown, [key, ...rest]: SettingPath, value: unknown): unknown {
  if (key === undefined) return value;
  if (Array.isArray(level)) {
    const known: Named | undefined = level.find(({ name }: Named) => name === key);
    const named: Named = { ...known, name: key, value: withValue(known?.value, rest, value) };
    return known ? level.map((entry: Named) => (entry === known ? named : entry)) : [...level, named];
  }
  const changed = overlay(level as Record<string, unknown> | undefined, undefined);
  const next = withValue(changed[key], rest, value);
  if (next === undefined) delete changed[key];
  else changed[key] = next;
  return changed;
}

export const setIn = <T extends object>(holder: T, [key = "", ...rest]: SettingPath, value: unknown): T => ({
  ...holder,
  [key]: withValue(holder[key as keyof T], rest, value),
});

const isAt = (path: SettingPath) => (setting: OpenSetting) => setting.path.join("\n") === path.join("\n");

export const openSettingAt = (holder: Holder | undefined, path: SettingPath) =>
  holder?.openSettings?.find(isAt(path));

function change<T extends Holder>(holder: T, path: SettingPath, value: unknown, open?: OpenSetting): T {
  const others = (holder.openSettings ?? []).filter((setting) => !isAt(path)(setting));
  const openSettings = open ? [...others, open] : others;
  return { ...setIn(holder, path, value), openSettings: openSettings.length ? openSettings : undefined };
}

function wishSetting<T extends Holder>(holder: T, path: SettingPath, value: unknown): T {
  const open = openSettingAt(holder, path);
  return change(holder, path, value, { path, held: open ? open.held : readSetting(holder, path) });
}

/** The cloud has taken `value`. The record may show a newer choice, which stays. */
function takeSetting<T extends Holder>(holder: T, path: SettingPath, value: unknown): T {
  if (!openSettingAt(holder, path)) return holder;
  return change(holder, path, readSetting(holder, path), { path, held: value, isTaken: true });
}

/** Shows what the cloud holds. */
function endSetting<T extends Holder>(holder: T, path: SettingPath): T {
  const open = openSettingAt(holder, path);
  return open ? change(holder, path, open.held) : holder;
}

export function changeSetting<T extends Holder>(holder: T, action: SettingAction): T {
  const { path } = action.payload;
  if (action.type === "SETTING::END") return endSetting(holder, path);
  const change = action.type === "SETTING::WISH" ? wishSetting : takeSetting;
  return change(holder, path, action.payload.value);
}

/**
 * A record that is read while a setting is on its way was usually asked for before the change. So it doesn't undo what
 * the user chose.
 */
export function keepSettings<T extends Holder>(told: T, before: T | undefined): T {
  return (before?.openSettings ?? []).reduce((holder, open) => {
    const { path, isTaken } = open;
    const shown = readSetting(before, path);
    const value = readSetting(told, path);
    return change(holder, path, shown, isTaken || value === shown ? open : { path, held: value });
  }, told);
}

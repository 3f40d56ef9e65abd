import type { DetailsProps, SettingsProps } from "@/device/contract";
import type { DeviceKind } from "@/device/kind";
import { gateModule } from "@/features/gateModule";
import { light, lightOfAnyType, twoChannelLight } from "@/features/lights";
import { plug } from "@/features/plugs";
import { shutter } from "@/features/shutters";
import type { PageTaking } from "./lazy";

interface CheckedPages {
  details: PageTaking<DetailsProps>;
  settings: PageTaking<SettingsProps>;
}

/** Every kind of device. What it brings along stands in the `kind.ts` of its folder. */
export const kinds: readonly DeviceKind<CheckedPages>[] = [
  light,
  twoChannelLight,
  lightOfAnyType,
  plug,
  shutter,
  gateModule,
];

/** What the kinds have of one sort, by type name. */
export const entriesOf = <Entry>(read: (kind: DeviceKind<CheckedPages>) => Entry | undefined) =>
  Object.fromEntries(
    kinds.flatMap((kind) => {
      const entry = read(kind);
      return entry === undefined ? [] : kind.types.map((type): [string, Entry] => [type, entry]);
    }),
  );

/*
 * Lists the kinds of devices and turns them into tables by type name. A table passes `entriesOf` a
 * function that picks one part of a kind, and each type of that kind gets the result. If two kinds
 * name the same type and both bring the part, the later one in the list wins.
 */
import type { ComponentProps } from "react";
import type { FullscreenCall } from "@/capabilities/doorCalls";
import type { DetailsProps, SettingsProps } from "@/device/contract";
import type { DeviceKind } from "@/device/kind";
import { doorBell } from "@/features/doorBell";
import { doorPhone } from "@/features/doorPhone";
import { gateModule } from "@/features/gateModule";
import { gateMotor, gateMotorToConnect } from "@/features/gateMotor";
import { boilerModule, heater, pilotWireHeater, pilotWireModule, zigbeeHeater } from "@/features/heating";
import { homeGateway } from "@/features/homeGateway";
import { light, lightOfAnyType, twoChannelLight } from "@/features/lights";
import { plug } from "@/features/plugs";
import { probe } from "@/features/probes";
import { regulation } from "@/features/regulation";
import { shutter } from "@/features/shutters";
import { thermostat } from "@/features/thermostat";
import { weather } from "@/features/weather";
import type { PageTaking } from "./lazy";

/**
 * Ties each sort of page to the props that it will be given. A kind that names a page needing
 * other props then fails to compile.
 */
interface CheckedPages {
  details: PageTaking<DetailsProps>;
  settings: PageTaking<SettingsProps>;
  calls: PageTaking<ComponentProps<FullscreenCall>>;
}

type Kind = DeviceKind<CheckedPages>;

/** Every kind of device. What it brings along stands in the `kind.ts` of its folder. */
const kinds: readonly Kind[] = [
  light,
  twoChannelLight,
  lightOfAnyType,
  plug,
  shutter,
  heater,
  pilotWireHeater,
  zigbeeHeater,
  boilerModule,
  pilotWireModule,
  thermostat,
  regulation,
  probe,
  weather,
  gateModule,
  gateMotor,
  gateMotorToConnect,
  homeGateway,
  doorBell,
  doorPhone,
];

/** Returns what `read` finds in each kind, by type name. */
export const entriesOf = <Entry>(read: (kind: Kind) => Entry | undefined) =>
  Object.fromEntries(
    kinds.flatMap((kind) => {
      const entry = read(kind);
      // Only `undefined` leaves a kind out; `null` or `false` would become an entry. `read` ran
      // once for the kind, so its types share one value, which matters where `read` creates a
      // component.
      return entry === undefined ? [] : kind.types.map((type): [string, Entry] => [type, entry]);
    }),
  );

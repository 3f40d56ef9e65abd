/*
 * Checks the registry of device kinds against what it has to agree with: the feature folders, the
 * icon sets and the lists of heaters. Each test collects the types that break its rule and expects
 * an empty list, so a failure names them.
 */
import { existsSync, readdirSync } from "node:fs";
import { heaterFamilyPrograms, kavelaFamilyTypes } from "@/config/products";
import { ToggleOnOffComp } from "@/device/switchCard/ToggleOnOffComp";
import { HEATERS as regulated } from "@/features/regulation/update/useComponents";
import { HEATERS as heatedWith } from "@/features/thermostat/creation/ThermostatWizardSelectObjectsScreen";
import { objectIcons } from "@/icons";
import { fallbackObjectsMap, mapObjectType } from "@/shell/objectsMap";
import { entriesOf } from "./kinds";

/**
 * Takes all exports of a `kind.ts`; one without `types` counts as having none.
 */
const typesOf = (kinds: object) => Object.values(kinds).flatMap(({ types = [] }) => types);

test("each kind that a folder declares stands in kinds.ts", () => {
  const folders = readdirSync("src/features").filter((name) => existsSync(`src/features/${name}/kind.ts`));
  // `require` resolves from this folder, but `readdirSync` above from the working directory, so
  // the tests have to run from the project's root.
  const declared = folders.flatMap((name) => typesOf(require(`../../features/${name}/kind`)));
  expect(declared.filter((type) => !entriesOf((kind) => kind)[type])).toEqual([]);
});

test("each device on the common switch has an icon of its type in the icons' sets", () => {
  const cards = Object.entries(entriesOf(({ card }) => card));
  const switched = cards.flatMap(([type, card]) => (card === ToggleOnOffComp ? [type] : []));
  const iconOf = (type: string) => objectIcons[mapObjectType(fallbackObjectsMap, type)];
  expect(switched.filter((type) => !iconOf(type))).toEqual([]);
});

test("each device that heats by itself says how that ends: what drove it may be deleted", () => {
  const programmed = Object.keys(heaterFamilyPrograms).filter((type) => type !== "kavela_thermostat");
  // The lists are comma-separated strings and nothing is trimmed: a space after a comma would
  // become part of the type name.
  const chosen = [regulated, heatedWith].flatMap((types) => types.split(","));
  const heaters = new Set([...kavelaFamilyTypes.HEATER, ...programmed, ...chosen]);
  const ends = entriesOf(({ heatEnds }) => heatEnds);
  expect([...heaters].filter((type) => !ends[type])).toEqual([]);
});

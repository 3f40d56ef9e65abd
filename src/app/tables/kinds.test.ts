import { existsSync, readdirSync } from "node:fs";
import { ToggleOnOffComp } from "@/device/switchCard/ToggleOnOffComp";
import { objectIcons } from "@/icons";
import { fallbackObjectsMap, mapObjectType } from "@/shell/objectsMap";
import { entriesOf } from "./kinds";

const typesOf = (kinds: object) => Object.values(kinds).flatMap(({ types = [] }) => types);

test("each kind that a folder declares stands in kinds.ts", () => {
  const folders = readdirSync("src/features").filter((name) => existsSync(`src/features/${name}/kind.ts`));
  const declared = folders.flatMap((name) => typesOf(require(`../../features/${name}/kind`)));
  expect(declared.filter((type) => !entriesOf((kind) => kind)[type])).toEqual([]);
});

test("each device on the common switch has an icon of its type in the icons' sets", () => {
  const cards = Object.entries(entriesOf(({ card }) => card));
  const switched = cards.flatMap(([type, card]) => (card === ToggleOnOffComp ? [type] : []));
  const iconOf = (type: string) => objectIcons[mapObjectType(fallbackObjectsMap, type)];
  expect(switched.filter((type) => !iconOf(type))).toEqual([]);
});

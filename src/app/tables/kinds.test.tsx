/*
 * Checks the registry of device kinds by its folders, its rendered cards, its schedules and its
 * heaters. Each test collects what breaks its rule and expects an empty list, so a failure names
 * the culprits. The card test fills the shared store first, because `Card` reads its device from
 * there.
 */
import { existsSync, readdirSync } from "node:fs";
import { screen } from "@testing-library/react-native";
import { store } from "@/cloud/store";
import { heaterFamilyPrograms, kavelaFamilyTypes } from "@/config/products";
import type { Widget } from "@/device/contract";
import { useObject } from "@/device/useObject";
import { HEATERS as regulated } from "@/features/regulation/update/useRegulationParts";
import { HEATERS as heatedWith } from "@/features/thermostat/creation/ThermostatWizardSelectObjectsScreen";
import type { RecordId } from "@/records/types";
import { plainAction } from "@/store/actions";
import { renderInApp } from "../testing/renderInApp";
import { entriesOf } from "./kinds";

const typesOf = (kinds: object) => Object.values(kinds).flatMap(({ types = [] }) => types);

test("each kind that a folder declares stands in kinds.ts", () => {
  const folders = readdirSync("src/features").filter((name) => existsSync(`src/features/${name}/kind.ts`));
  const declared = folders.flatMap((name) => typesOf(require(`../../features/${name}/kind`)));
  expect(declared.filter((type) => !entriesOf((kind) => kind)[type])).toEqual([]);
});

function Card({ itemId, card: Body }: { itemId: RecordId; card: Widget }) {
  return <Body itemId={itemId} uObject={useObject(itemId)} />;
}

test("each switch on a card has an icon", async () => {
  const cards = Object.entries(entriesOf(({ card }) => card));
  // The position in the list serves as the id, starting at 0. The cards below are mapped in the
  // same order, so card 3 finds the object of its own type.
  const objects = cards.map(([typeName], id) => ({ id, typeName, name: typeName, className: "" }));
  store.dispatch(plainAction("OBJECTS:GET", { objects, gateways: {} }));
  await renderInApp(cards.map(([type, card], id) => <Card key={type} itemId={id} card={card} />));
  // Looks for a drawn path anywhere inside the switch. An icon that is missing draws none, even if
  // the switch itself renders without an error.
  const empty = screen
    .getAllByRole("switch")
    .filter((button) => button.findAll(({ type }) => String(type) === "RNSVGPath").length === 0);
  expect(empty.map(({ props }) => props.accessibilityLabel)).toEqual([]);
});

test("no two switches of a device's schedule give the same order", () => {
  const plans = Object.entries(entriesOf(({ tasks }) => tasks));
  const doubled = plans.flatMap(([type, { switches }]) => {
    // Joined, the names can be compared as text: ["ON", "OFF"] becomes "ON,OFF", which differs
    // from "OFF,ON".
    const orders = Object.values(switches).map(({ actionNames }) => actionNames.join());
    // A set drops repeats: three switches with the orders "ON", "OFF" and "ON" leave two, so the
    // type is reported.
    return new Set(orders).size < orders.length ? type : [];
  });
  expect(doubled).toEqual([]);
});

test("each kind of heater declares how its heating ends once its driver is deleted", () => {
  const programmed = Object.keys(heaterFamilyPrograms).filter((type) => type !== "kavela_thermostat");
  const chosen = [regulated, heatedWith].flatMap((types) => types.split(","));
  const heaters = new Set([...kavelaFamilyTypes.HEATER, ...programmed, ...chosen]);
  const ends = entriesOf(({ heatEnds }) => heatEnds);
  expect([...heaters].filter((type) => !ends[type])).toEqual([]);
});

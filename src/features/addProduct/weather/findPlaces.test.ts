import { findPlaces } from "./findPlaces";

const names = ["Marseille", "Montmartre", "Le Mans", "Lamarche", "L'Isle-Adam", "'s-Hertogenbosch"];
const places = names.map((text, id) => ({ id, text }));

test.each([
  ["ma", []],
  ["mar", ["Marseille", "Montmartre", "Lamarche"]],
  ["marseille ", ["Marseille"]],
  ["LE ", ["Le Mans"]],
  [" mar", []],
  ["l’isle", ["L'Isle-Adam"]],
  ["‘s-her", ["'s-Hertogenbosch"]],
])("a search for %p finds %p", (text, found) => {
  expect(findPlaces(places, text).map((place) => place.text)).toEqual(found);
});

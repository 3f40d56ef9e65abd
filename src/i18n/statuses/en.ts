import type { TextTable } from "../types";

export const statusesTexts_en = {
  comfort: "Comfort",
  "comfort-1": "Comfort -1",
  "comfort-2": "Comfort -2",
  eco: "Eco",
  off: "Extinct",
  on: "Lit",
  "frost-free": "Frost protection",
  frost_free: "Frost protection",
  night: "Night",
  absence: "Absence",
  holiday: "Holidays",
  auto: "Automatic",
  manual: "Manual",
  learning: "Learning",
  humidity: "humidity",
  temperature: "temperature",
  program: "Program",
  watts: "consumption.",
  watts_hp: "consumption. ",
  wattscost_hp: "h.p. cost",
} satisfies TextTable;

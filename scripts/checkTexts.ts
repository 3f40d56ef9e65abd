import { readdirSync, readFileSync } from "node:fs";
import { registrations, tables } from "@/i18n/registrations";
import { mergeRegistrations } from "@/i18n/resources";
import type { Language, TextTable } from "@/i18n/types";

const LANGUAGES: readonly Language[] = ["en", "fr", "it", "de", "es", "nl", "pt"];

/** Texts in each language, in the order of `LANGUAGES`, completions left out: a lost or doubled key shows up here. */
const SIZES: Record<string, readonly number[]> = {
  translation: [142, 145, 141, 141, 141, 141, 141],
  productKavela: [68, 75, 68, 68, 68, 41, 41],
  productTypes: [6, 6, 6, 6, 6, 6, 6],
  scenarios: [79, 79, 79, 79, 79, 79, 79],
  statuses: [16, 16, 16, 16, 16, 16, 16],
  productRelated: [35, 40, 35, 35, 35, 0, 0],
  motor: [487, 508, 487, 487, 487, 0, 0],
  qrbasic: [89, 89, 0, 0, 0, 0, 0],
  account: [124, 124, 116, 116, 116, 0, 0],
  rating: [0, 10, 0, 0, 0, 0, 0],
  addProduct: [81, 81, 81, 81, 81, 81, 81],
  bluetooth: [26, 26, 26, 26, 26, 0, 0],
  orbelle: [0, 103, 0, 0, 0, 0, 0],
  wirepilot: [0, 17, 0, 0, 0, 0, 0],
  thermostat: [29, 67, 29, 29, 29, 29, 29],
  heater: [1, 9, 1, 1, 1, 0, 0],
  doorkeeper: [40, 40, 40, 40, 40, 0, 0],
};

/** Keys without a text, which read as words. */
const SPEAKING_KEYS = [
  "OK",
  "CLOSE",
  "NEXT",
  "START",
  "Audit",
  "FORBIDDEN",
  "URL NOT FOUND",
  "UNKNOWN ERROR",
];

const faults: string[] = [];

/** Placeholders, tags and fixed references: what a text must share with its translations. */
function markup(text: string): string {
  const parts = text.match(/\{\{.*?\}\}|<\/?\d+\/?>|\$t\([^{}]*?\)/g) ?? [];
  return [...new Set(parts)].sort().join(" ");
}

function checkSizes() {
  const resources = mergeRegistrations(tables);
  const namespaces = new Set(tables.map(({ namespace }) => namespace));
  for (const namespace of namespaces) {
    const sizes = LANGUAGES.map((language) => Object.keys(resources[language]?.[namespace] ?? {}).length);
    const expected = SIZES[namespace] ?? [];
    if (sizes.join() !== expected.join()) {
      faults.push(
        `${namespace}: ${sizes.join(" ")} texts (${LANGUAGES.join(" ")}), expected ${expected.join(" ")}`,
      );
    }
  }
}

function checkTranslations(all: ReturnType<typeof mergeRegistrations>) {
  for (const [language, namespaces] of Object.entries(all)) {
    for (const [namespace, table] of Object.entries(namespaces)) {
      const english: TextTable = all.en?.[namespace] ?? {};
      for (const [key, text] of Object.entries(table)) {
        const original = english[key];
        if (original === undefined) {
          faults.push(`${language} ${namespace}:${key}: has no English text to fall back to`);
        } else if (markup(text) !== markup(original)) {
          faults.push(
            `${language} ${namespace}:${key}: has ${markup(text) || "nothing"}, English ${markup(original)}`,
          );
        }
      }
    }
  }
}

function checkUses(english: Record<string, TextTable>) {
  const namespaces = Object.keys(english).join("|");
  // A key handed to `t` or `RichText`, and a prefixed key anywhere. A quote followed by "+" ends a part of a key.
  const uses = [
    /\bt\(\s*(["'`])((?:(?!\1)[^$\n])+)\1(?!\s*\+)/g,
    /\bi18nKey=\{?(["'`])((?:(?!\1)[^$\n])+)\1(?!\s*\+)/g,
    new RegExp(`(["'\`])((?:${namespaces}):(?:(?!\\1)[^$\\n])+)\\1(?!\\s*\\+)`, "g"),
  ];
  for (const path of readdirSync("src", { recursive: true, encoding: "utf8" })) {
    if (!/\.tsx?$/.test(path) || path.startsWith("i18n/") || path.includes(".test.")) continue;
    const file = `src/${path}`;
    const code = readFileSync(file, "utf8");
    const missing = new Map<string, number>();
    for (const use of uses) {
      for (const { 2: key = "", index } of code.matchAll(use)) {
        const [name, namespace = "translation"] = key.split(/:(.*)/s, 2).reverse();
        if (name === undefined || SPEAKING_KEYS.includes(name)) continue;
        if (english[namespace]?.[name] === undefined)
          missing.set(key, code.slice(0, index).split("\n").length);
      }
    }
    for (const [key, line] of missing) faults.push(`${file}:${line}: no text for "${key}"`);
  }
}

const all = mergeRegistrations(registrations);
checkSizes();
checkTranslations(all);
checkUses(all.en ?? {});

for (const fault of faults) console.error(fault);
if (faults.length > 0) process.exitCode = 1;

import { readdirSync, readFileSync } from "node:fs";
import { type ParserPlugin, parse } from "@babel/parser";
import { isIdentifier, type Node, traverseFast } from "@babel/types";
import { devProducts, products } from "@/config/catalogue/categories";
import { kavelaProducts } from "@/config/products";
import { languageLoaders } from "@/i18n/languages";
import { texts as englishTexts } from "@/i18n/languages/en";
import { mergeTexts } from "@/i18n/resources";
import type { Language, TextTable } from "@/i18n/types";

const LANGUAGES: readonly Language[] = ["en", "fr", "it", "de", "es", "nl", "pt"];

/** Keys that need no text, because the key itself can be shown. */
const SPEAKING_KEYS = ["OK", "NEXT", "START", "Audit", "FORBIDDEN", "URL NOT FOUND", "UNKNOWN ERROR"];

const faults: string[] = [];

const REFERENCE = /\$t\((.*?)\)/g;

/** What a text must share with its translations: references and placeholders, and each tag and line break. */
function markup(text: string): string {
  const values = new Set(text.match(/\$t\(.*?\)|\{\{.*?\}\}/g));
  const layout = text.replaceAll("\n", "⏎").match(/<\/?\w+\/?>|⏎/g) ?? [];
  return [...values, ...layout].sort().join(" ");
}

async function loadTexts() {
  const all: Record<string, Record<string, TextTable>> = { en: mergeTexts(englishTexts) };
  for (const language of LANGUAGES) {
    if (language !== "en") all[language] = mergeTexts((await languageLoaders[language]()).texts);
  }
  return all;
}

function checkTranslations(all: Record<string, Record<string, TextTable>>) {
  for (const [language, namespaces] of Object.entries(all)) {
    for (const [namespace, table] of Object.entries(all.en ?? {})) {
      for (const key of Object.keys(table)) {
        if (namespaces[namespace]?.[key] === undefined)
          faults.push(`${language} ${namespace}:${key}: is missing`);
      }
    }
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

interface KeyUse {
  /** "*" stands for what is only known when the app runs. */
  key: string;
  line: number;
}

/** Returns the keys that an expression may have as its value, as far as the code shows them. */
function keysOf(node: Node | null | undefined): KeyUse[] {
  const line = node?.loc?.start.line ?? 0;
  switch (node?.type) {
    case "StringLiteral":
      return [{ key: node.value, line }];
    case "TemplateLiteral":
      return [{ key: node.quasis.map(({ value }) => value.cooked).join("*"), line }];
    case "BinaryExpression":
      return keysOf(node.left).map((use) => ({ ...use, key: `${use.key}*` }));
    case "LogicalExpression":
      return [...keysOf(node.left), ...keysOf(node.right)];
    case "ConditionalExpression":
      return [...keysOf(node.consequent), ...keysOf(node.alternate)];
    case "ArrayExpression":
      return node.elements.flatMap(keysOf);
    case "JSXExpressionContainer":
    case "TSAsExpression":
      return keysOf(node.expression);
    default:
      return [];
  }
}

/** The keys that a file looks up or keeps in its tables, each with its namespace. */
function keysIn(file: string, prefixed: RegExp): KeyUse[] {
  const code = readFileSync(file, "utf8");
  // Most files are done with here, which saves the time of parsing them.
  if (!/\bt\(|i18nKey|["`]\w+:\w/.test(code)) return [];
  const found: KeyUse[] = [];
  // `t` looks in the namespace of the hook that was called last above it.
  let hookNamespace = "translation";
  const add = (node: Node | null | undefined, namespace = "translation") => {
    for (const use of keysOf(node)) {
      found.push(use.key.includes(":") ? use : { ...use, key: `${namespace}:${use.key}` });
    }
  };
  const plugins: ParserPlugin[] = file.endsWith("x") ? ["typescript", "jsx"] : ["typescript"];
  traverseFast(parse(code, { sourceType: "module", plugins }), (node) => {
    if (node.type === "JSXAttribute" && node.name.name === "i18nKey") add(node.value);
    if (node.type === "StringLiteral" || node.type === "TemplateLiteral") {
      // A text that ends with "_" or ":" is the beginning of a key. The rest is only known when the app runs.
      const uses = keysOf(node).map((use) => ({ ...use, key: use.key.replace(/[_:]$/, "$&*") }));
      found.push(...uses.filter(({ key }) => prefixed.test(key)));
    }
    if (node.type !== "CallExpression") return;
    const { callee, arguments: values } = node;
    if (callee.type === "MemberExpression" && isIdentifier(callee.property, { name: "t" })) add(values[0]);
    if (isIdentifier(callee, { name: "t" })) add(values[0], hookNamespace);
    if (isIdentifier(callee, { name: "useTranslation" }))
      hookNamespace = keysOf(values[0])[0]?.key ?? "translation";
  });
  return found;
}

/** Returns a function that tells whether a key has a text. A "*" in the key stands for anything. */
function keyFinder(english: Record<string, TextTable>) {
  const known = new Set(SPEAKING_KEYS.map((key) => `translation:${key}`));
  for (const [namespace, table] of Object.entries(english)) {
    for (const key of Object.keys(table)) known.add(`${namespace}:${key}`);
  }
  return (key: string) => {
    if (!key.includes("*")) return known.has(key);
    const pattern = new RegExp(`^${key.replace(/[^\w*]/g, "\\$&").replaceAll("*", ".*")}$`);
    return [...known].some((name) => pattern.test(name));
  };
}

function checkReferences(english: Record<string, TextTable>, hasText: (key: string) => boolean) {
  for (const [namespace, table] of Object.entries(english)) {
    for (const [key, text] of Object.entries(table)) {
      for (const [, reference = ""] of text.matchAll(REFERENCE)) {
        if (!hasText(reference.replace(/\{\{.*?\}\}/g, "*"))) {
          faults.push(`${namespace}:${key}: refers to "${reference}", which has no text`);
        }
      }
    }
  }
}

function checkUses(namespaces: readonly string[], hasText: (key: string) => boolean) {
  const prefixed = new RegExp(`^(${namespaces.join("|")}):`);
  for (const path of readdirSync("src", { recursive: true, encoding: "utf8" })) {
    if (!/\.tsx?$/.test(path) || path.startsWith("i18n/") || path.includes(".test.")) continue;
    const missing = new Map<string, number>();
    for (const { key, line } of keysIn(`src/${path}`, prefixed)) {
      if (!hasText(key)) missing.set(key, line);
    }
    for (const [key, line] of missing) faults.push(`src/${path}:${line}: no text for "${key}"`);
  }
}

/** Lists and wizards make the keys of these texts from the names of products and categories. */
function checkProducts(hasText: (key: string) => boolean) {
  const categories = [...products, ...devProducts];
  // A category with a single product shows that product's texts, and has no page of its own.
  const lists = new Set(categories.filter(({ devices }) => devices.length > 1).map(({ name }) => name));
  const rows = new Set([...kavelaProducts, ...lists, ...categories.flatMap(({ devices }) => devices)]);
  const keys = [
    ...[...rows].flatMap((row) => [`productKavela:${row}_NAME`, `productKavela:${row}_SHORT_DESCRIPTION`]),
    ...[...lists].map((list) => `productRelated:${list}_ADD_PRODUCT_TITLE`),
  ];
  for (const key of keys) if (!hasText(key)) faults.push(`src/config: no text for "${key}"`);
}

async function main() {
  const all = await loadTexts();
  const english = all.en ?? {};
  const hasText = keyFinder(english);
  checkTranslations(all);
  checkReferences(english, hasText);
  checkProducts(hasText);
  checkUses(Object.keys(english), hasText);

  for (const fault of faults) console.error(fault);
  if (faults.length > 0) process.exitCode = 1;
}

void main();

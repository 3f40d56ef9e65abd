import { existsSync, readdirSync, readFileSync } from "node:fs";
import { dirname, join } from "node:path";

const IMPORTED = /(?:from|import|import\() ?"(@\/|\.\.?\/)([^"]+)"/g;

// Neighbouring folders that import each other can't be understood, moved or deleted one by one.

/** By pair of neighbouring folders, a file of the first that imports from the second. */
const imports = new Map<string, string>();

for (const path of readdirSync("src", { recursive: true, encoding: "utf8" })) {
  if (!/\.tsx?$/.test(path) || path.includes(".test.") || path.includes("testing/")) continue;
  for (const [, start = "", rest = ""] of readFileSync(`src/${path}`, "utf8").matchAll(IMPORTED)) {
    const imported = start === "@/" ? rest : join(dirname(path), start, rest);
    const isFolder = existsSync(`src/${imported}/`);
    const from = path.split("/");
    const to = (isFolder ? `${imported}/index` : imported).split("/");
    const fork = from.findIndex((name, at) => name !== to[at]);
    // Files directly in the common parent folder belong to neither neighbour.
    if (fork >= from.length - 1 || fork >= to.length - 1) continue;
    const pair = [from, to].map((names) => names.slice(0, fork + 1).join("/")).join(" ");
    if (!imports.has(pair)) imports.set(pair, `src/${path}`);
  }
}

for (const [pair, file] of imports) {
  const [one = "", other = ""] = pair.split(" ");
  const back = imports.get(`${other} ${one}`);
  if (one > other || !back) continue;
  console.error(`src/${one} and src/${other} import each other: see ${file} and ${back}`);
  process.exitCode = 1;
}

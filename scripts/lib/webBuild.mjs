import { createHash } from "node:crypto";
import { existsSync, readdirSync, readFileSync, writeFileSync } from "node:fs";
import path from "node:path";
import { expoEnv, root, run } from "./run.mjs";

const output = "dist/web";
/** The component gallery is part of every build but a release. */
const env = { ...expoEnv, EXPO_PUBLIC_GALLERY: "1" };
const settings = [
  ...readdirSync(root).filter((name) => name.startsWith(".env")),
  "app.json",
  "app.config.js",
  "babel.config.js",
  "metro.config.js",
  "package-lock.json",
];
const stamp = path.join(root, output, ".sources");

function* filesOf(entry) {
  const full = path.join(root, entry);
  if (!existsSync(full)) return;
  const children = readdirSync(full, { withFileTypes: true });
  for (const child of children) {
    const name = path.join(entry, child.name);
    if (child.isDirectory()) yield* filesOf(name);
    else if (!/\.test\.tsx?$/.test(name)) yield name;
  }
}

function hashSources() {
  const hash = createHash("sha1");
  const files = [...filesOf("src"), ...filesOf("assets"), ...filesOf("public"), ...settings];
  for (const file of files.sort()) hash.update(file).update(readFileSync(path.join(root, file)));
  const given = Object.entries({ ...process.env, ...env }).filter(([name]) =>
    name.startsWith("EXPO_PUBLIC_"),
  );
  hash.update(JSON.stringify(given.sort()));
  return hash.digest("hex");
}

/** Builds the web app, unless the last build was made from the same sources. */
export async function buildWeb(options) {
  const sources = hashSources();
  if (existsSync(stamp) && readFileSync(stamp, "utf8") === sources) return 0;
  const code = await run("expo", ["export", "-p", "web", "--output-dir", output], { ...options, env });
  if (code === 0) writeFileSync(stamp, sources);
  return code;
}

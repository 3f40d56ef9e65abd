import { readdirSync } from "node:fs";
import { availableParallelism } from "node:os";
import path from "node:path";
import { run } from "node:test";
import { spec } from "node:test/reporters";
import { root } from "./lib/run.mjs";

/** They start first, so that none of them runs on alone at the end. `node --test` would sort them by name. */
const longest = [
  "accessibility",
  "accessibleLayers",
  "gateSettings",
  "gateInstallation",
  "truth",
  "steady",
  "gates",
  "boards",
  "doorCalls",
  "languages",
];

const folder = path.join(root, "e2e");
const names = readdirSync(folder).flatMap((file) => file.match(/^(.+)\.test\.ts$/)?.[1] ?? []);
const inOrder = new Set([...longest.filter((name) => names.includes(name)), ...names]);

run({
  files: [...inOrder].map((name) => path.join(folder, `${name}.test.ts`)),
  // Each of them keeps a browser and a simulated home busy.
  concurrency: Math.max(2, Math.floor(availableParallelism() / 2)),
})
  .on("test:fail", () => {
    process.exitCode = 1;
  })
  .compose(new spec())
  .pipe(process.stdout);

import { readdirSync, rmSync } from "node:fs";
import { availableParallelism } from "node:os";
import path from "node:path";
import { run } from "node:test";
import { spec } from "node:test/reporters";
import { root } from "./lib/run.mjs";

/** The longest flows start first, so that none runs on alone at the end. `node --test` would sort them by name. */
const longest = [
  "gateInstallation",
  "doorCalls",
  "alerts",
  "gateSettings",
  "accessibility",
  "homeGateway",
  "touches",
  "gateSafety",
  "gates",
  "truth",
  "wallThermostat",
  "languages",
  "boards",
  "accessibleLayers",
  "doorBell",
  "captures",
  "thermostat",
  "heating",
];

const folder = path.join(root, "e2e");
const names = readdirSync(folder).flatMap((file) => file.match(/^(.+)\.test\.ts$/)?.[1] ?? []);
rmSync(path.join(folder, "output/failures"), { recursive: true, force: true });
const inOrder = new Set([...longest.filter((name) => names.includes(name)), ...names]);

run({
  files: [...inOrder].map((name) => path.join(folder, `${name}.test.ts`)),
  // Each flow, with its browser and its simulated home, keeps about one core busy.
  concurrency: Math.max(2, Math.round(availableParallelism() * 0.8)),
  // Ends a flow that hangs. On a very busy machine, the longest healthy one takes half of this time.
  timeout: 20 * 60_000,
})
  .on("test:fail", () => {
    process.exitCode = 1;
  })
  .compose(new spec())
  .pipe(process.stdout);

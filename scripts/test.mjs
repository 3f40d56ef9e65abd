import { existsSync, readFileSync, rmSync } from "node:fs";
import path from "node:path";
import { findChromium, findJava } from "./lib/programs.mjs";
import { expoEnv, installPackages, root, run } from "./lib/run.mjs";
import { buildWeb } from "./lib/webBuild.mjs";

await installPackages();
const chromium = findChromium();
const java = findJava();
const results = [];

async function step(name, work) {
  const log = path.join(root, "dist/logs", `${name.replaceAll(" ", "-")}.log`);
  const start = Date.now();
  const code = await work(log);
  const seconds = Math.round((Date.now() - start) / 1000);
  results.push(code);
  console.log(`${code === 0 ? "ok    " : "FAILED"} ${name} (${seconds} s)`);
  if (code !== 0 && existsSync(log)) console.log(readFileSync(log, "utf8").slice(-20_000));
  return code;
}

const command = (name, args, env) => (log) => run(name, args, { log, env });

async function webAndFlows() {
  if ((await step("web build", (log) => buildWeb({ log }))) !== 0) return;
  const flows = command("node", ["--import", "tsx", "scripts/browserFlows.mjs"], { CHROMIUM: chromium });
  await step("browser flows", flows);
}

async function kotlin() {
  if (!java) {
    console.log("left out: types kotlin, for want of Java");
    return;
  }
  await step("types kotlin", command("node", ["scripts/kotlin/check.mjs"]));
}

async function android() {
  await step(
    "android bundle",
    command("expo", ["export", "-p", "android", "--output-dir", "dist/android"], expoEnv),
  );
  // As a release has it, but not compiled.
  const script = ["--entry-file", "src/index.ts", "--bundle-output", "dist/android/index.android.bundle"];
  const embedding = [
    "export:embed",
    "--platform",
    "android",
    "--dev",
    "false",
    "--minify",
    "false",
    ...script,
  ];
  await step("android script", command("expo", embedding, expoEnv));
  await step("android app", command("node", ["--import", "tsx", "--test", "e2e/android/release.test.ts"]));
  await step(
    "android project",
    command("expo", ["prebuild", "-p", "android", "--no-install", "--clean"], expoEnv),
  );
  rmSync(path.join(root, "android"), { recursive: true, force: true });
}

await Promise.all([
  step("lint", command("biome", ["check", "--error-on-warnings", "."])),
  step("types web", command("tsc", ["-p", "tsconfig.web.json"])),
  step("types android", command("tsc", ["-p", "tsconfig.android.json"])),
  step("texts", command("tsx", ["scripts/checkTexts.ts"])),
]);
// The browser flows measure time: nothing heavy runs beside them.
await Promise.all([step("unit tests", command("jest", ["--ci", "--maxWorkers=4"])), android(), kotlin()]);
await webAndFlows();

const failed = results.filter((code) => code !== 0).length;
console.log(`${results.length - failed} passed, ${failed} failed`);
process.exit(failed ? 1 : 0);

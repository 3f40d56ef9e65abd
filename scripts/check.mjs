import { installPackages, run } from "./lib/run.mjs";

await installPackages();
const codes = await Promise.all([
  run("biome", ["check", "--error-on-warnings", "."]),
  run("tsc", ["-p", "tsconfig.web.json"]),
  run("tsc", ["-p", "tsconfig.android.json"]),
  run("tsc", ["-p", "tsconfig.ios.json"]),
  run("tsx", ["scripts/checkTexts.ts"]),
  run("tsx", ["scripts/checkFolders.ts"]),
]);
process.exit(codes.some((code) => code !== 0) ? 1 : 0);

import { installPackages, run } from "./lib/run.mjs";
import { buildWeb } from "./lib/webBuild.mjs";

await installPackages();
console.log("Building the app (a minute the first time) …");
if ((await buildWeb({ log: "dist/web-build.log" })) !== 0) {
  console.error("The app did not build; see dist/web-build.log");
  process.exit(1);
}
process.exit(await run("tsx", ["simulator/main.ts"]));

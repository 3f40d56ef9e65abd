import { expoEnv, installPackages, run } from "./lib/run.mjs";

await installPackages();
const { CI: _, ...env } = expoEnv;
const devPort = process.env.DEV_PORT ?? "8081";

// The simulator serves the phone page and hands everything under /app/ on to the bundler, which reloads on changes.
const simulator = run("tsx", ["watch", "--clear-screen=false", "simulator/main.ts"], {
  env: { APP_DEV_SERVER: `http://localhost:${devPort}` },
});
const bundler = run("expo", ["start", "--web", "--port", devPort], {
  env: { ...env, BROWSER: "none", EXPO_PUBLIC_GALLERY: "1" },
});
process.exit(await Promise.race([simulator, bundler]));

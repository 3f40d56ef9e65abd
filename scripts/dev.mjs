import { createServer } from "node:net";
import { expoEnv, installPackages, run } from "./lib/run.mjs";

function findFreePort() {
  return new Promise((resolve) => {
    const server = createServer().listen(0, "127.0.0.1", () => {
      const { port } = server.address();
      server.close(() => resolve(String(port)));
    });
  });
}

await installPackages();
const { CI: _, ...env } = expoEnv;
const port = await findFreePort();

// The simulator serves the phone page and hands everything under /app/ on to the bundler, which reloads on changes.
const simulator = run("tsx", ["watch", "--clear-screen=false", "simulator/main.ts"], {
  env: { APP_DEV_SERVER: `http://localhost:${port}` },
});
const bundler = run("expo", ["start", "--web", "--localhost", "--port", port], {
  env: { ...env, BROWSER: "none", EXPO_PUBLIC_GALLERY: "1" },
});
process.exit(await Promise.race([simulator, bundler]));

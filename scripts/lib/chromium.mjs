import { execFileSync, spawnSync } from "node:child_process";

function find() {
  if (process.env.CHROMIUM) return process.env.CHROMIUM;
  for (const name of ["chromium", "chromium-browser", "google-chrome"]) {
    const { stdout, status } = spawnSync("which", [name], { encoding: "utf8" });
    if (status === 0) return stdout.trim();
  }
  return undefined;
}

/** The browser for the browser flows: from CHROMIUM, from the PATH, or installed where that is allowed. */
export function findChromium() {
  const found = find();
  if (found) return found;
  if (process.getuid?.() === 0 && spawnSync("which", ["apt-get"]).status === 0) {
    console.log("Installing Chromium …");
    execFileSync("apt-get", ["update"], { stdio: "ignore" });
    execFileSync("apt-get", ["install", "-y", "--no-install-recommends", "chromium"], { stdio: "ignore" });
  }
  const installed = find();
  if (!installed) throw new Error("Chromium is missing: install it, or name it in CHROMIUM");
  return installed;
}

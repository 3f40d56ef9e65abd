import { execFileSync, spawnSync } from "node:child_process";

function find(names) {
  for (const name of names) {
    const { stdout, status } = spawnSync("which", [name], { encoding: "utf8" });
    if (status === 0) return stdout.trim();
  }
  return undefined;
}

/** A program from the PATH, or installed where that is allowed. */
function findOrInstall(names, debianPackage) {
  const found = find(names);
  if (found || process.getuid?.() !== 0 || !find(["apt-get"])) return found;
  console.log(`Installing ${debianPackage} …`);
  execFileSync("apt-get", ["update"], { stdio: "ignore" });
  execFileSync("apt-get", ["install", "-y", "--no-install-recommends", debianPackage], { stdio: "ignore" });
  return find(names);
}

/** The browser for the browser flows. */
export function findChromium() {
  const names = ["chromium", "chromium-browser", "google-chrome"];
  const found = process.env.CHROMIUM || findOrInstall(names, "chromium");
  if (!found) throw new Error("Chromium is missing: install it, or name it in CHROMIUM");
  return found;
}

/** What the Kotlin compiler runs on; nothing where it can't be had. */
export function findJava() {
  try {
    return findOrInstall(["java"], "default-jre-headless");
  } catch {
    return undefined;
  }
}

import { spawnSync } from "node:child_process";
import { mkdirSync, readFileSync, rmSync, writeFileSync } from "node:fs";
import path from "node:path";
import { npm, root } from "../lib/run.mjs";

/**
 * Checks the types of the Kotlin in modules/ without an Android SDK: against the sources of Expo and React Native, and
 * android.txt, which declares what the modules use of Android and grows with them. Expo and React Native use far more
 * of Android than that, so faults in their own files are ignored.
 */
const here = path.join(root, "scripts/kotlin");
const declared = path.join(root, "dist/kotlin");
const canary = path.join(declared, "Canary.kt");
const expo = "node_modules/expo-modules-core/android/src";
const reactNative = "node_modules/react-native/ReactAndroid/src/main/java/com/facebook/react";

function declareAndroid() {
  rmSync(declared, { recursive: true, force: true });
  for (const declaration of readFileSync(path.join(here, "android.txt"), "utf8").split(/^(?=package )/m)) {
    const [, folder] = /^package (.+);/.exec(declaration);
    const [, name] = /(?:class|interface) (\w+)/.exec(declaration);
    const target = path.join(declared, folder.replaceAll(".", "/"));
    mkdirSync(target, { recursive: true });
    writeFileSync(path.join(target, `${name}.java`), declaration);
  }
  // A deliberate mistake. If the compiler doesn't report it, the types weren't checked.
  writeFileSync(canary, 'val canary: Int = ""\n');
}

function compile() {
  const compiler = path.join(here, "node_modules/kotlin-compiler");
  const sources = [
    "modules",
    declared,
    `${expo}/main/java/expo/modules/kotlin`,
    `${expo}/withoutCompose`,
    `${reactNative}/ReactActivity.java`,
    `${reactNative}/ReactActivityDelegate.java`,
    `${reactNative}/modules/core`,
    `${reactNative}/modules/network`,
  ];
  const args = [
    // These make Java start quickly.
    ...["-XX:TieredStopAtLevel=1", "-XX:+UseSerialGC", "-Xmx1500m"],
    ...["-cp", `${compiler}/lib/kotlin-compiler.jar`, "org.jetbrains.kotlin.cli.jvm.K2JVMCompiler"],
    ...["-kotlin-home", compiler, "-cp", `${compiler}/lib/kotlinx-coroutines-core-jvm.jar`],
    ...["-nowarn", "-d", path.join(declared, "out"), ...sources],
  ];
  return spawnSync("java", args, { cwd: root, encoding: "utf8", maxBuffer: 2 ** 28 }).stderr;
}

const installed = await npm("ci", "--ignore-scripts", "--prefix", here);
if (installed !== 0) process.exit(installed);
declareAndroid();
const report = compile();
// Each entry begins with its file, and goes on with the line in question.
const entries = report.split(/^(?=\S+\.(?:kt|java):\d+:\d+: )/m);
const mistakes = entries.filter(
  (entry) => entry.startsWith("modules/") || entry.startsWith(`${root}/modules/`),
);
console.log(mistakes.join(""));
const isChecked = report.includes("Canary.kt:1:");
if (!isChecked) console.log(report.slice(0, 5000));
process.exit(mistakes.length > 0 || !isChecked ? 1 : 0);

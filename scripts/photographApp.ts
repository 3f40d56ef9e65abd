import path from "node:path";
import { press, seeTheDoor, startHome } from "../e2e/harness";
import { untilStill } from "../e2e/routes";

// The README's picture: the app as `npm start` last built it, in the simulated home.
// Run this after a change of its screens: npx tsx scripts/photographApp.ts

const picture = path.join(__dirname, "../assets/screens.png");

async function photographApp() {
  const home = await startHome({ browserFlags: ["--use-fake-device-for-media-stream"] });
  const idOf = async (name: string) => (await home.control.record(name)).id;
  // Below the first lamp, the list then shows other kinds of devices.
  for (const name of ["Reading lamp", "Television"])
    await home.control.call("DELETE", `records/${await idOf(name)}`);
  const page = await home.openApp({ signedIn: true, height: 700, pixelRatio: 1.5 });
  const screens: string[] = [];
  const look = async () => {
    await untilStill(page);
    screens.push((await page.screenshot()).toString("base64"));
  };

  await look();
  await press(page, "Living room radiator: Details");
  await press(page, "Programming");
  await look();
  await page.context().grantPermissions(["microphone"], { origin: home.origin });
  await home.control.call("POST", "deeds", { id: await idOf("Front door"), deed: "ring" });
  await press(page, "Answer");
  await seeTheDoor(page);
  await look();

  const phones = screens.map((screen) => `<img src="data:image/png;base64,${screen}">`);
  await page.setViewportSize({ width: 1290, height: 716 });
  await page.setContent(`
    <style>
      body { margin: 8px; display: flex; justify-content: space-between; align-items: start; }
      img { width: 390px; border-radius: 36px; outline: 2px solid #8888; }
    </style>
    ${phones.join("")}`);
  await page.screenshot({ path: picture, omitBackground: true });
  await home.close();
}

void photographApp();

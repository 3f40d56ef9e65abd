import assert from "node:assert/strict";
import { after, before, describe, test } from "node:test";
import type { Page } from "playwright-core";
import { byTestId, demo, type Home, openLogin, phonesAtOnce, startHome } from "./harness";

let home: Home;

before(async () => {
  home = await startHome();
  const gate = await home.control.record("Driveway gate");
  await home.control.report(gate.id, "notoConnect", "1");
});
after(() => home.close());

/** Keys and placeholders that reached the screen, or a screen reader. */
async function unfinishedTexts(page: Page): Promise<string[]> {
  const texts = await page.locator("body").ariaSnapshot();
  return texts.match(/\b[A-Z]+\d*(_[A-Z\d]+)+\b|\{\{.*|\$t\(.*|<\/?\d.*/g) ?? [];
}

const english = { signOut: "Disconnect", fault: "The maximum operating time has been reached (60s)." };

describe("the app's texts", { concurrency: phonesAtOnce }, () => {
  for (const [language, { signOut, fault }] of Object.entries({
    "en-GB": english,
    "fr-FR": {
      signOut: "Se déconnecter",
      fault: "Le temps de fonctionnement maximal a été atteint (60s).",
    },
    "it-IT": { signOut: "Esci", fault: "È stato raggiunto il tempo massimo di funzionamento (60s)." },
    "de-DE": { signOut: "Abmelden", fault: "Die maximale Betriebszeit wurde erreicht (60s)." },
    "es-ES": {
      signOut: "Cerrar sesión",
      fault: "Se ha alcanzado el tiempo máximo de funcionamiento (60s).",
    },
    "nl-NL": { signOut: "Uitloggen", fault: "De maximale looptijd is bereikt (60 s)." },
    "pt-PT": {
      signOut: "Terminar sessão",
      fault: "O tempo máximo de funcionamento foi atingido (60 s).",
    },
    // The app doesn't speak this one.
    "pl-PL": english,
  })) {
    test(`on a phone set to ${language}, cards, a gate's fault page and the menu's pages have all their texts`, async () => {
      // High enough for every card of the home.
      const page = await home.openApp({ language, height: 7000 });
      const look = async () => assert.deepEqual(await unfinishedTexts(page), []);
      await byTestId(page, "login").waitFor();
      await look();
      await openLogin(page);
      await look();
      await byTestId(page, "login").fill(demo.email);
      await byTestId(page, "password").fill(demo.password);
      await byTestId(page, "componentButtonValidate").click();
      const faultCard = page.getByRole("heading", { name: fault }).locator("xpath=../..");
      await faultCard.waitFor();
      await look();

      await faultCard.getByRole("button").last().click();
      await page.getByText(/ : 23$/).waitFor();
      await page.getByText(fault, { exact: true }).last().waitFor();
      await look();
      await byTestId(page, "header-back").click();

      await page.setViewportSize({ width: 390, height: 844 });
      const lastRow = page.getByRole("button", { name: signOut, exact: true });
      const rows = lastRow.locator("xpath=ancestor::*[count(button) > 1][1]/button");
      await byTestId(page, "burger").click();
      await lastRow.waitFor();
      await look();
      const pages = (await rows.count()) - 1;
      assert(pages > 4);
      for (let row = 0; row < pages; row++) {
        if (row > 0) await byTestId(page, "burger").click();
        await rows.nth(row).click();
        await byTestId(page, "header-back").waitFor();
        await look();
        await byTestId(page, "header-back").click();
      }
      await page.context().close();
    });
  }
});

/*
 * Rebuilds the simulated world's accounts from a named furnishing or a list of records. An unknown
 * name is refused before anything is emptied, so the old homes then stay as they were. After that
 * the order is fixed: keep the push tokens, empty the world, add and furnish three accounts,
 * settle their homes, and point the sessions at the new accounts.
 */
import type { Home } from "../world/home";
import { Refusal } from "../world/refusal";
import { DEMO_LOGIN, type World } from "../world/world";
import { addRecord, checkSeeds, type Seed } from "./builder";
import { furnishDefaultHome } from "./defaultHome";
import { furnishEmptyHome, furnishLargeHome, furnishSecondHome } from "./otherHomes";

const PASSWORD = "demo1234";

const homes: Record<string, (home: Home) => void> = {
  default: furnishDefaultHome,
  empty: furnishEmptyHome,
  large: furnishLargeHome,
};

/** Replaces all homes, and gives the wanted one to the demo account. Whoever is signed in stays signed in. */
export function furnish(world: World, wanted: string | Seed[] = "default"): void {
  if (typeof wanted !== "string") checkSeeds(wanted);
  const furnishDemo = Array.isArray(wanted)
    ? (home: Home) => {
        furnishEmptyHome(home);
        for (const seed of wanted) addRecord(home, seed);
      }
    : homes[wanted];
  if (!furnishDemo) {
    const known = Object.keys(homes).join(", ");
    throw new Refusal(
      400,
      "unknown_home",
      `There is no home "${wanted}"; there are ${known}, or a list of records.`,
    );
  }
  // Read before the world is emptied, since the login is all that links a new account to its old
  // one.
  const phones = new Map(world.accounts.map(({ login, pushTokens }) => [login, pushTokens]));
  world.empty();
  furnishDemo(world.addAccount(DEMO_LOGIN, PASSWORD, "Camille Martin").home);
  furnishSecondHome(world.addAccount("second@kyvo.test", PASSWORD, "Robin Peeters").home);
  furnishEmptyHome(world.addAccount("empty@kyvo.test", PASSWORD, "Alex Weber").home);
  for (const account of world.accounts) {
    account.pushTokens = phones.get(account.login) ?? account.pushTokens;
    account.home.settle();
  }
  // A session whose login has no new account yields an empty list and so drops out; the others are
  // copied with the new account in place of the old.
  world.sessions = world.sessions.flatMap((session) => {
    const account = world.findAccount(session.account.login);
    return account ? [{ ...session, account }] : [];
  });
}

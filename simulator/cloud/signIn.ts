import { createRecord } from "../devices/createRecord";
import { kindOf } from "../devices/kinds";
import { furnishEmptyHome } from "../homes/otherHomes";
import { type Call, fieldsOf, type Route, sessionOf } from "../http/call";
import { type Provider, readToken } from "../identity/tokens";
import type { Account } from "../world/accounts";
import { Refusal } from "../world/refusal";
import type { World } from "../world/world";

const MOST_MOBILES = 20;

function fromPassword(world: World, { login, password }: Record<string, unknown>): Account {
  const account = world.findAccount(login);
  // An account made with an identity provider's token has no password, so no password opens it.
  if (!account?.password || account.pending || account.password !== password) {
    throw new Refusal(403, "web_error_forbidden", "No account has this login and password.");
  }
  return account;
}

function fromCode(world: World, { login, userCode }: Record<string, unknown>): Account {
  const account = world.findAccount(login);
  if (!account || !world.redeemCode(account.login, ["register", "recover"], userCode)) {
    throw new Refusal(403, "invalid_code", `"${userCode}" is not the code that was mailed to "${login}".`);
  }
  account.pending = false;
  return account;
}

const providers: Record<string, Provider> = { google: "google", apple: "apple", "apple-signin": "apple" };

function fromToken(world: World, { tokenValue, tokenIssuer }: Record<string, unknown>): Account {
  const provider = providers[String(tokenIssuer)];
  const claims = provider && readToken(provider, String(tokenValue));
  if (!claims)
    throw new Refusal(403, "web_error_forbidden", `This is no valid identity token of "${tokenIssuer}".`);
  const known = world.findAccount(claims.email);
  if (known) return known;
  const account = world.addAccount(claims.email, "", claims.name);
  furnishEmptyHome(account.home);
  return account;
}

/** Each phone that signs in becomes a record of the account, and stays one. */
function registerPhone({ home }: Account, { deviceID, deviceOS, deviceType }: Record<string, unknown>): void {
  if (!deviceID) return;
  const mobiles = home.ofType("Mobile");
  if (mobiles.some((mobile) => mobile.realName === deviceID)) return;
  if (mobiles.length >= MOST_MOBILES) {
    throw new Refusal(403, "too_much_mobiles", `An account has at most ${MOST_MOBILES} phones.`);
  }
  const seed = {
    name: String(deviceType ?? deviceID),
    realName: String(deviceID),
    statuses: { os: String(deviceOS).toLowerCase() },
  };
  home.add(createRecord(home, kindOf("Mobile"), seed));
}

function signIn(world: World, call: Call) {
  const fields = fieldsOf(call);
  const account = fields.userCode
    ? fromCode(world, fields)
    : fields.tokenIssuer
      ? fromToken(world, fields)
      : fromPassword(world, fields);
  registerPhone(account, fields);
  if (fields.deviceToken) account.pushTokens.add(String(fields.deviceToken));
  const session = world.openSession(account, Boolean(fields.userCode));
  call.headers["x-qelt-sessionid"] = session.id;
  return { token: session.token, userId: account.id, userName: account.userName };
}

export function signInRoutes(world: World): Route[] {
  return [
    { method: "POST", path: "login", handle: (call) => signIn(world, call) },
    {
      method: "GET",
      path: "login",
      handle: (call) => {
        const { id, userName, login } = sessionOf(call).account;
        return { userId: id, userName, login };
      },
    },
  ];
}

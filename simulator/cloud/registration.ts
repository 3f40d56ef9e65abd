import { furnishEmptyHome } from "../homes/otherHomes";
import { type Call, fieldsOf, type Route } from "../http/call";
import { Refusal } from "../world/refusal";
import type { World } from "../world/world";

function register(world: World, call: Call) {
  const { login, password, userName } = fieldsOf(call);
  if (!login || !password) {
    throw new Refusal(400, "missing_field", 'A registration needs a "login" and a "password".');
  }
  const known = world.findAccount(login);
  if (known && !known.pending) throw new Refusal(409, "login_exists", `"${login}" has an account already.`);
  if (known) world.removeAccount(known);
  const account = world.addAccount(String(login), String(password), String(userName ?? ""));
  account.pending = true;
  furnishEmptyHome(account.home);
  world.sendCode(account.login, "register");
  return {};
}

/** The answer is the same whether the address has an account or not, so that nobody can find out who has one. */
function recover(world: World, call: Call) {
  const account = world.findAccount(fieldsOf(call).login);
  if (account) world.sendCode(account.login, "recover");
  return {};
}

export function registrationRoutes(world: World): Route[] {
  return [
    { method: "POST", path: "register", handle: (call) => register(world, call) },
    { method: "POST", path: "recover", handle: (call) => recover(world, call) },
  ];
}

import { type Call, fieldsOf, type Route, sessionOf } from "../http/call";
import { Refusal } from "../world/refusal";
import type { World } from "../world/world";

type Setup = (world: World, call: Call, fields: Record<string, unknown>) => void;

function refuseCode(msgKey: string): never {
  throw new Refusal(403, msgKey, "This is not the code that was mailed last.");
}

const setups: Record<string, Setup> = {
  forgot_password_get_code: (world, call) => world.sendCode(sessionOf(call).account.login, "password"),
  send_back_code: (world, call) => world.sendCode(sessionOf(call).account.login, "password"),

  validate_password: (world, call, { userCode, newPassword }) => {
    const { account } = sessionOf(call);
    if (!world.redeemCode(account.login, ["password"], userCode)) refuseCode("invalid_password");
    account.password = String(newPassword);
  },

  update_password: (_world, call, { password, newPassword }) => {
    const session = sessionOf(call);
    if (!session.byCode && password !== session.account.password) {
      throw new Refusal(403, "invalid_password", "This is not the account's password.");
    }
    session.account.password = String(newPassword);
    session.byCode = false;
  },

  update_username: (_world, call, { userName }) => {
    sessionOf(call).account.userName = String(userName);
  },

  update_email_get_code: (world, call, { newLogin, oldPassword }) => {
    const { account } = sessionOf(call);
    if (oldPassword !== undefined && oldPassword !== account.password) {
      throw new Refusal(403, "invalid_password", "This is not the account's password.");
    }
    if (world.findAccount(newLogin)) {
      throw new Refusal(409, "login_exists", `"${newLogin}" has an account already.`);
    }
    world.sendCode(String(newLogin), "email");
  },

  validate_email: (world, call, { newLogin, userCode }) => {
    if (!world.redeemCode(String(newLogin), ["email"], userCode)) refuseCode("invalid_code");
    sessionOf(call).account.login = String(newLogin);
  },

  destroy: (world, call, { userCode }) => {
    const { account } = sessionOf(call);
    if (userCode === undefined) world.sendCode(account.login, "destroy");
    else if (world.redeemCode(account.login, ["destroy"], userCode)) world.removeAccount(account);
    else refuseCode("invalid_code");
  },
};

export function accountSetupRoutes(world: World): Route[] {
  return [
    {
      method: "POST",
      path: "v2/setup",
      handle: (call) => {
        const fields = fieldsOf(call);
        const setup = setups[String(fields.action)];
        if (!setup) {
          throw new Refusal(
            400,
            "unknown_action",
            `The account service has no setup action "${fields.action}".`,
          );
        }
        setup(world, call, fields);
        return {};
      },
    },
  ];
}

import type { Service } from "../http/answerCall";
import { fieldsOf } from "../http/call";
import { createToken, providerAccounts, type TokenRequest } from "./tokens";

/** What the sign-in page of the identity providers asks for. */
export const identityService: Service = {
  prefix: "/_identity/",
  routes: [
    { method: "GET", path: "accounts", handle: () => providerAccounts },
    {
      method: "POST",
      path: "token",
      handle: (call) => ({ idToken: createToken(fieldsOf(call) as unknown as TokenRequest) }),
    },
  ],
};

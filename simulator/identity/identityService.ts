/*
 * Offers the account list and the making of ID tokens as routes of a Service, so that answerCall
 * can match them and turn createToken's refusals into replies.
 */
import type { Service } from "../http/answerCall";
import { fieldsOf } from "../http/call";
import { createToken, providerAccounts, type TokenRequest } from "./tokens";

/** The requests of the identity providers' sign-in page. */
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

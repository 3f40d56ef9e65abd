import { randomUUID } from "node:crypto";
import { Refusal } from "../world/refusal";

export type Provider = "google" | "apple";

interface ProviderAccount {
  email: string;
  name: string;
}

export interface TokenRequest {
  provider: Provider;
  email: string;
  audience: string;
  nonce?: string;
}

interface IdentityClaims {
  iss: string;
  /** The provider's own, lasting identifier of the account. */
  sub: string;
  /** For whom the token was made: the client id that asked. */
  aud: string;
  email: string;
  name: string;
  nonce?: string;
  iat: number;
  exp: number;
  jti: string;
}

/** The accounts that are signed in on the simulated phone, in both providers. */
export const providerAccounts: ProviderAccount[] = [
  { email: "demo@kyvo.test", name: "Zoé Demo" },
  { email: "newcomer@kyvo.test", name: "Noël Newcomer" },
];

const issuers: Record<Provider, string> = {
  google: "https://accounts.google.com",
  apple: "https://appleid.apple.com",
};

const HOUR = 3600;

const encode = (part: object) => Buffer.from(JSON.stringify(part)).toString("base64url");

export function createToken({ provider, email, audience, nonce }: TokenRequest): string {
  const account = providerAccounts.find((known) => known.email === email);
  if (!account) throw new Refusal(400, "unknown_account", `${provider} knows no account ${email}.`);
  const iat = Math.floor(Date.now() / 1000);
  const claims: IdentityClaims = {
    iss: issuers[provider],
    sub: `${provider}-${email}`,
    aud: audience,
    ...account,
    nonce,
    iat,
    exp: iat + HOUR,
    jti: randomUUID(),
  };
  return `${encode({ alg: "none", typ: "JWT" })}.${encode(claims)}.`;
}

/** Returns a token's claims, or null if it isn't this provider's or has expired. */
export function readToken(provider: Provider, token: string): IdentityClaims | null {
  try {
    const claims = JSON.parse(
      Buffer.from(token.split(".")[1] ?? "", "base64url").toString(),
    ) as IdentityClaims;
    return claims.iss === issuers[provider] && claims.exp * 1000 > Date.now() ? claims : null;
  } catch {
    return null;
  }
}

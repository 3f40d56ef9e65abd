import { sha256 } from "../crypto";
import { browserStorage } from "../web/browserStorage";
import { tellAuthState, watchAuthState } from "./authState";
import { type ProviderAnswer, showSignInSheet } from "./signInSheet";
import type { AppleIdentity, GoogleIdentity, GoogleUser, IdentityProviders } from "./types";

/** As the phone does, the browser remembers which account is signed in, but never its token. */
const ACCOUNT_KEY = "googleAccount";
const APP_ID = "com.marix.kyvo";

let webClientId = "";
let googleUser: GoogleUser | null = null;

async function freshToken(email: string): Promise<GoogleUser> {
  const body = JSON.stringify({ provider: "google", audience: webClientId, email });
  const response = await fetch("/_identity/token", { method: "POST", body });
  if (!response.ok) throw new Error("The account is not signed in any more.");
  return (await response.json()) as GoogleUser;
}

const google: GoogleIdentity = {
  configure(options) {
    webClientId = options.webClientId;
  },
  checkServices: async () => undefined,
  async signIn() {
    const answer = await showSignInSheet("google", { audience: webClientId });
    if (!answer) return null;
    browserStorage.setItem(ACCOUNT_KEY, answer.email);
    googleUser = { idToken: answer.idToken };
    tellAuthState(true);
    return googleUser;
  },
  async signInSilently() {
    const email = browserStorage.getItem(ACCOUNT_KEY);
    if (!email) return null;
    googleUser = await freshToken(email);
    return googleUser;
  },
  currentUser: () => googleUser,
  async getTokens() {
    if (!googleUser) throw new Error("Nobody is signed in.");
  },
  async signOut() {
    browserStorage.removeItem(ACCOUNT_KEY);
    googleUser = null;
    tellAuthState(false);
  },
};

async function askApple(audience: string, nonce?: string): Promise<ProviderAnswer> {
  const answer = await showSignInSheet("apple", nonce ? { audience, nonce } : { audience });
  if (!answer) throw Object.assign(new Error("The user closed the dialog."), { code: "canceled" });
  return answer;
}

const apple: AppleIdentity = {
  async signIn() {
    const { email, idToken } = await askApple(APP_ID);
    return { user: email, identityToken: idToken };
  },
  credentialState: async () => "AUTHORIZED",
  async signInByWebPage({ clientId, nonce, state }) {
    const { idToken } = await askApple(clientId, await sha256(nonce));
    return { idToken, state };
  },
};

export const identity: IdentityProviders = {
  google,
  apple,
  onAuthStateChanged: watchAuthState(() => browserStorage.getItem(ACCOUNT_KEY) !== null),
};

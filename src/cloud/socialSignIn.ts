import { type SocialProvider, setSocialCredentials } from "./credentials";
import { getGoogleToken, onStartAppleLogin, type SocialToken } from "./session/identityTokens";
import { choose, signIn } from "./session/signIn";
import { watchSignOut } from "./session/signOuts";
import { fillUserInfos } from "./session/userInfos";

export { logWithGoogle, onStartAppleLogin, signOutGoogle } from "./session/identityTokens";

const APPLICATION_ID = "com.marix.kyvo";

/** An identity counts, and is kept for the next sign-in, once the cloud has taken it. */
async function signInWith(
  provider: SocialProvider,
  token: string,
  tokenIssuer: SocialToken["tokenIssuer"],
  storedText: string,
): Promise<SocialToken | false> {
  const identity = { tokenValue: token, tokenIssuer };
  const keep = () => setSocialCredentials(provider, storedText);
  const { errCode } = await signIn(undefined, undefined, undefined, identity, keep);
  return errCode === 200 && { tokenValue: token, tokenIssuer: provider };
}

async function chooseWith(...identity: Parameters<typeof signInWith>): Promise<SocialToken | false> {
  const signedIn = await choose(() => signInWith(...identity));
  if (signedIn) await fillUserInfos(true);
  return signedIn;
}

/** The signed-in token, or nothing. Rejects only when the phone lacks Google's services. */
export async function googleAuth({ creation = false } = {}): Promise<string | undefined> {
  const hasSignedOut = watchSignOut();
  const token = await getGoogleToken(creation);
  if (!token || hasSignedOut()) return undefined;
  return (await (creation ? chooseWith : signInWith)("google", token, "google", token)) ? token : undefined;
}

/** Answers whether the user is signed in now. */
export const createAccountWithGoogle = async (): Promise<boolean> =>
  (await googleAuth({ creation: true })) !== undefined;

export async function logWithApple(): Promise<SocialToken | false> {
  const hasSignedOut = watchSignOut();
  const answer = await onStartAppleLogin();
  if (!answer || hasSignedOut()) return false;
  return chooseWith("apple", answer.idToken, "apple", JSON.stringify(answer));
}

/** Takes the id token that Apple's web page gave; false when the cloud refuses it. */
export async function logWithAppleOnAndroid(token?: string | null): Promise<SocialToken | false> {
  if (!token) return false;
  const isForThisApp = audienceOf(token) === APPLICATION_ID;
  return chooseWith(
    "apple",
    token,
    isForThisApp ? "apple" : "apple-signin",
    JSON.stringify({ token_id: token }),
  );
}

function audienceOf(token: string): string | undefined {
  try {
    return JSON.parse(parseJwt(token)).aud;
  } catch {
    return undefined;
  }
}

/** The payload of a JSON Web Token as text. */
export function parseJwt(token: string): string {
  const payload = token.split(".")[1] ?? "";
  const bytes = atob(payload.replace(/-/g, "+").replace(/_/g, "/"));
  return new TextDecoder().decode(Uint8Array.from(bytes, (byte) => byte.charCodeAt(0)));
}

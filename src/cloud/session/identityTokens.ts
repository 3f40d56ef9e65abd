import { identity } from "@/platform/identity";
import type { AppleAnswer } from "@/platform/identity/types";
import { deleteSocialCredentials } from "../credentials";

export interface SocialToken {
  tokenValue?: string;
  tokenIssuer: "google" | "apple" | "apple-signin";
}

/**
 * Resolves to `undefined` when the user cancels, or when the phone has no Google user any more. Rejects when the phone
 * lacks Google's services, and when these can't tell without asking the user.
 */
export async function getGoogleToken(isInteractive: boolean): Promise<string | undefined> {
  const { google } = identity;
  await google.checkServices();
  const user = await (isInteractive ? google.signIn().catch(() => null) : google.signInSilently());
  return user?.idToken ?? undefined;
}

export async function logWithGoogle(): Promise<SocialToken> {
  const tokenValue = await getGoogleToken(false).catch(() => undefined);
  return { tokenValue, tokenIssuer: "google" };
}

/** Asks Apple for the user's identity, in the dialog of Apple's own phones. */
export async function onStartAppleLogin(): Promise<{ idToken: string; idUser: string } | false> {
  let answer: AppleAnswer;
  try {
    answer = await identity.apple.signIn();
  } catch (error) {
    if ((error as { code?: string }).code === "canceled") await deleteSocialCredentials();
    return false;
  }
  return answer.identityToken ? { idToken: answer.identityToken, idUser: answer.user } : false;
}

export async function signOutGoogle() {
  await identity.google.signOut().catch(() => undefined);
}

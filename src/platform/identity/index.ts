import { appleAuth, appleAuthAndroid } from "@invertase/react-native-apple-authentication";
import { getApps } from "@react-native-firebase/app";
import { GoogleSignin } from "@react-native-google-signin/google-signin";
import { phoneOS } from "../phoneOS";
import { tellAuthState, watchAuthState } from "./authState";
import type { AppleIdentity, GoogleIdentity, IdentityProviders } from "./types";

/** On an iPhone, Google's library reads the push project's file, and ends an app that was built without it. */
const isAvailable = () => phoneOS() === "android" || getApps().length > 0;

const google: GoogleIdentity = {
  configure(options) {
    if (isAvailable()) GoogleSignin.configure(options);
  },
  async checkServices() {
    if (!isAvailable()) throw new Error("This build has no Google project.");
    await GoogleSignin.hasPlayServices();
  },
  async signIn() {
    const { data } = await GoogleSignin.signIn();
    if (data) tellAuthState(true);
    return data;
  },
  async signInSilently() {
    const { data } = await GoogleSignin.signInSilently();
    return data;
  },
  currentUser: () => GoogleSignin.getCurrentUser(),
  async getTokens() {
    await GoogleSignin.getTokens();
  },
  async signOut() {
    await GoogleSignin.signOut();
    tellAuthState(false);
  },
};

const apple: AppleIdentity = {
  async signIn() {
    try {
      return await appleAuth.performRequest({
        requestedOperation: appleAuth.Operation.LOGIN,
        requestedScopes: [appleAuth.Scope.EMAIL, appleAuth.Scope.FULL_NAME],
      });
    } catch (error) {
      const canceled = (error as { code?: string }).code === appleAuth.Error.CANCELED;
      throw canceled ? Object.assign(new Error("The user closed the dialog."), { code: "canceled" }) : error;
    }
  },
  async credentialState(user) {
    const state = await appleAuth.getCredentialStateForUser(user);
    const names = Object.entries(appleAuth.State);
    return names.find(([, value]) => value === state)?.[0] ?? String(state);
  },
  async signInByWebPage(request) {
    appleAuthAndroid.configure({
      ...request,
      scope: appleAuthAndroid.Scope.ALL,
      responseType: appleAuthAndroid.ResponseType.ALL,
    });
    const { id_token, state } = await appleAuthAndroid.signIn();
    return { idToken: id_token ?? null, state };
  },
};

export const identity: IdentityProviders = {
  google,
  apple,
  onAuthStateChanged: watchAuthState(() => GoogleSignin.hasPreviousSignIn()),
};

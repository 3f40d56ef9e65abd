export interface GoogleUser {
  idToken: string | null;
}

export interface GoogleIdentity {
  configure(options: {
    webClientId: string;
    scopes: string[];
    offlineAccess: boolean;
    forceCodeForRefreshToken: boolean;
  }): void;
  /** Rejects when the phone lacks the provider's services. */
  checkServices(): Promise<void>;
  signIn(): Promise<GoogleUser | null>;
  signInSilently(): Promise<GoogleUser | null>;
  currentUser(): GoogleUser | null;
  getTokens(): Promise<void>;
  signOut(): Promise<void>;
}

export interface AppleAnswer {
  user: string;
  identityToken: string | null;
}

export interface AppleIdentity {
  /** Rejects with `code` "canceled" when the user closes the dialog. */
  signIn(): Promise<AppleAnswer>;
  /** "AUTHORIZED", "REVOKED", "NOT_FOUND" or "TRANSFERRED". */
  credentialState(user: string): Promise<string>;
  /**
   * The provider's web page, used on Android. Rejects when the user closes it.
   * The token holds the nonce's SHA-256.
   */
  signInByWebPage(request: {
    clientId: string;
    redirectUri: string;
    nonce: string;
    state: string;
  }): Promise<{ idToken: string | null; state: string | null }>;
}

export interface IdentityProviders {
  google: GoogleIdentity;
  apple: AppleIdentity;
  /** Tells the listener whether a provider's account is signed in: now, and after every change. */
  onAuthStateChanged(listener: (signedIn: boolean) => void): () => void;
}

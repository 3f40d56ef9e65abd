import type { Home } from "./home";

export interface Account {
  id: number;
  login: string;
  password: string;
  userName: string;
  home: Home;
  /** The push tokens that phones have sent as they signed in. */
  pushTokens: Set<string>;
  /** Registered, but not yet signed in with the code from the mail. */
  pending?: boolean;
}

export interface Session {
  /** Sent in a header of the sign-in's answer. The object service accepts either the id or the token. */
  id: string;
  token: string;
  account: Account;
  /** Signed in with a mailed code: the password can be changed once without the old one. */
  byCode: boolean;
}

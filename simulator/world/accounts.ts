import type { Home } from "./home";

export interface Account {
  id: number;
  login: string;
  password: string;
  userName: string;
  home: Home;
  /** Those of the phones that have signed in, as they told them. */
  pushTokens: Set<string>;
  /** Registered, but not yet signed in with the code from the mail. */
  pending?: boolean;
}

export interface Session {
  /** Sent in the answer's header; either of the two opens the object service. */
  id: string;
  token: string;
  account: Account;
  /** Signed in with a mailed code, which stands for the forgotten password. */
  byCode: boolean;
}

/*
 * Keeps the accounts, sessions, mails, journal and held answers of one simulated world in memory.
 * All homes share its clock and its id counter, so time moves for them together and an id names
 * one thing until `empty` restarts the count. What happens in a home is passed on to the world's
 * subscribers along with the account that owns it.
 */
import { randomBytes } from "node:crypto";
import { runClimate } from "../climate/runClimate";
import { runTasks } from "../scheduling/runTasks";
import type { Account, Session } from "./accounts";
import { Clock } from "./clock";
import { Holds } from "./holds";
import { Home, type HomeEvent } from "./home";
import { Journal } from "./journal";

export interface Mail {
  to: string;
  code: string;
  purpose: string;
  at: number;
  used?: boolean;
}

export const DEMO_LOGIN = "demo@kyvo.test";

/** Everything that the simulator remembers. It lives in memory and ends with the process. */
export class World {
  readonly journal = new Journal();
  readonly holds = new Holds();
  /** The port is added once it is known. */
  origin = "http://127.0.0.1";
  clock = new Clock();
  accounts: Account[] = [];
  sessions: Session[] = [];
  mail: Mail[] = [];
  private lastId = 100;
  private listeners = new Set<(account: Account, event: HomeEvent) => void>();

  /** Calls the listener for every change in every home, also in homes that are furnished later. */
  subscribe(listener: (account: Account, event: HomeEvent) => void): () => void {
    this.listeners.add(listener);
    return () => this.listeners.delete(listener);
  }

  /**
   * The old clock is stopped before it is replaced, or timers of the former homes would still
   * fire. Subscribers stay, and hear the homes that are added afterwards.
   */
  empty(): void {
    this.clock.stop();
    this.clock = new Clock();
    this.accounts = [];
    this.mail = [];
    // Ids start again at 101, so homes furnished in the same order get the same ids.
    this.lastId = 100;
    this.journal.clear();
    this.holds.clear();
  }

  addAccount(login: string, password: string, userName: string): Account {
    const home = new Home(
      this.clock,
      () => ++this.lastId,
      () => this.origin,
    );
    const account: Account = {
      id: ++this.lastId,
      login,
      password,
      userName,
      home,
      pushTokens: new Set(),
    };
    // Has to be the first gateway, because `gatewayNamed` falls back on that one. In an emptied
    // world the first account has id 101, so this is `cloud-101` with id 102.
    home.addGateway("System", `cloud-${account.id}`);
    home.subscribe((event) => {
      for (const listener of this.listeners) listener(account, event);
    });
    runTasks(home);
    runClimate(home);
    this.accounts.push(account);
    return account;
  }

  removeAccount(account: Account): void {
    this.accounts = this.accounts.filter((other) => other !== account);
    this.sessions = this.sessions.filter((session) => session.account !== account);
  }

  findAccount(login: unknown): Account | undefined {
    const wanted = String(login).toLowerCase();
    return this.accounts.find((account) => account.login.toLowerCase() === wanted);
  }

  openSession(account: Account, byCode = false): Session {
    const secret = () => randomBytes(16).toString("hex");
    const session = { id: secret(), token: secret(), account, byCode };
    this.sessions.push(session);
    return session;
  }

  findSession(secret: string | undefined): Session | undefined {
    return this.sessions.find(({ id, token }) => secret === token || secret === id);
  }

  sendCode(to: string, purpose: string): void {
    // Six digits without a leading zero: a random 0 gives 100000, 0.5 gives 550000, and the
    // highest is 999999.
    const code = String(Math.floor(100000 + Math.random() * 900000));
    this.mail.push({ to, code, purpose, at: this.clock.now() });
  }

  /** A code can be used once, and only for what it was mailed for. */
  redeemCode(to: string, purposes: string[], code: unknown): boolean {
    // Of several unused mails the newest counts: after 111111 and then 222222, the first is
    // refused as long as the second is unused.
    const found = this.mail.findLast(
      (mail) => mail.to === to && purposes.includes(mail.purpose) && !mail.used,
    );
    if (!found || found.code !== String(code)) return false;
    found.used = true;
    return true;
  }
}

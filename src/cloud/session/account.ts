import type { SingleBody } from "@/records/types";
import { appRefresh } from "@/store/actions";
import { appStore } from "@/store/appStore";
import { pause } from "@/timing";
import { type Account, get, setup } from "../accountService";
import { deleteUserCredentials, getUserCredentials } from "../credentials";
import { killSocket } from "../events/connection";
import * as objectService from "../objectService";
import { codeOf, isUnanswered, type RestResult, type ServiceResult, succeeded } from "../results";
import { isRefused, openSession } from "./openSession";
import { startWs } from "./signIn";
import { watchSignOut } from "./signOuts";

/** Where door bells are subscribed and paid for, and the addresses that lead back to the app. */
export interface PaymentEndPoints {
  portalSession?: { uri?: string; returnRedirectUrl?: string };
  checkoutSession?: { uri?: string; cancelRedirectUrl?: string; successRedirectUrl?: string };
}

const SOCKET_CLOSING_TIME = 1000;

export const getUserInfos = () => get<Account>("login");

async function orReject(call: Promise<ServiceResult>): Promise<RestResult> {
  const errCode = codeOf(await call);
  if (errCode !== 200) return Promise.reject({ errCode });
  return { errCode };
}

export const updateName = ({ newName, login }: { newName: string; login: string }) =>
  orReject(setup("update_username", { login, userName: newName }));

export const askCode = (login: string) => orReject(setup("forgot_password_get_code", { login }));

/** Without a code the service mails one to the new address; with it the address changes. */
export const updateLogin = (change: {
  login: string;
  newLogin: string;
  oldPassword?: string;
  userCode?: string;
}) => setup(change.userCode ? "validate_email" : "update_email_get_code", change);

export const askDeleteAccountCode = () => setup("destroy");

/** Whether the account can't be entered any more: the answer to its deletion may have been lost. */
async function isGone(): Promise<boolean> {
  const credentials = await getUserCredentials(appStore());
  // A provider's identity would only make a new account.
  if (!("password" in credentials)) return false;
  const { login, password } = credentials;
  return isRefused(await openSession({ login, password, stayConnected: "on" }));
}

/** Nothing when the user has thought better of it before the request went out, or has signed out meanwhile. */
export async function deleteAccount(
  code: { userCode: string },
  isWanted: () => boolean,
): Promise<ServiceResult | undefined> {
  const hasSignedOut = watchSignOut();
  killSocket();
  await pause(SOCKET_CLOSING_TIME);
  let result = isWanted() ? await setup("destroy", code) : undefined;
  if (result !== undefined && isUnanswered(result) && (await isGone())) result = { errCode: 200 };
  if (hasSignedOut()) return undefined;
  if (succeeded(result)) await deleteUserCredentials();
  else {
    // Refused: the user stays signed in, and the devices must stay live. What they did meanwhile is read.
    await startWs();
    appStore().dispatch(appRefresh());
  }
  return result;
}

/** Answers whether the cloud took the consent. */
export const updateAssAccess = async (consent: boolean): Promise<boolean> =>
  succeeded(await objectService.update("ass/authorization", undefined, { consent }));

export async function getPayments(): Promise<PaymentEndPoints> {
  const result = await objectService.get<SingleBody<PaymentEndPoints>>("payments");
  return (succeeded(result) && result.res?.data?.resource) || {};
}

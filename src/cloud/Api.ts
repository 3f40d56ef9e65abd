import { injectStore as keepStore } from "@/store/appStore";
import type { AppStore } from "@/store/types";
import { addBearer } from "./bearer";
import * as builders from "./builders";
import { getExternalFile, getStaticFile, setPushToken } from "./files";
import { http } from "./http";
import { getObjects, loadFirst } from "./loadHome";
import { listenToReports } from "./loading/arrivals";
import * as records from "./loading/readRecord";
import { getRooms } from "./rooms";
import * as account from "./session/account";
import { checkUserIsGranted } from "./session/checkSession";
import { logout } from "./session/leaveAccount";
import {
  confirmRegister,
  recoverPassword,
  register,
  reinitPassword,
  updatePassword,
} from "./session/passwords";
import { recoverSession } from "./session/recover";
import { closeWs, login, socialLogin, startWs } from "./session/signIn";
import { fillUserInfos, recallUser } from "./session/userInfos";

export type { FileOwner } from "./objectService";
export type { PaymentEndPoints } from "./session/account";
export type { SignInResult } from "./session/signIn";

/** Hands the store to everything that works outside screens. Once at start, before any request. */
function injectStore(store: AppStore) {
  keepStore(store);
  http.interceptWith(addBearer);
  http.recoverWith(recoverSession);
}

/** How screens, hooks and middlewares reach the cloud. */
export const Api = {
  ...builders,
  ...records,
  ...account,
  fillUserInfos,
  recallUser,
  injectStore,
  login,
  socialLogin,
  checkUserIsGranted,
  register,
  confirmRegister,
  recoverPassword,
  reinitPassword,
  updatePassword,
  logout,
  loadFirst,
  getObjects,
  getRooms,
  listenToReports,
  getStaticFile,
  getExternalFile,
  setPushToken,
  startWs,
  closeWs,
};

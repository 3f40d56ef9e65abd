import { Api } from "@/cloud/Api";
import { changeSetup } from "@/cloud/commands/changeSetup";
import * as credentials from "@/cloud/credentials";
import * as preferences from "@/cloud/preferences";
import { type RestResult, succeeded } from "@/cloud/results";
import { changeCredentials } from "@/cloud/session/changeCredentials";
import { userSetGoogleHomePin, userSetIsTester, userSetTesterOptions } from "@/store/actions";
import { appStore } from "@/store/appStore";
import type { UserState } from "@/store/state";

export interface PasswordChange {
  oldPassword?: string | number;
  newPassword: string;
  newPasswordConfirm?: string;
  code?: string | number;
  [field: string]: unknown;
}

export interface LoginChange {
  newLogin: string;
  oldPassword?: string;
  userCode?: string;
}

export async function changePassword(login: string, change: PasswordChange): Promise<RestResult> {
  const { code, oldPassword, newPasswordConfirm: _, ...request } = change;
  try {
    return await Api.updatePassword({
      ...request,
      ...(oldPassword && { password: String(oldPassword) }),
      ...(code && { userCode: String(code) }),
      login,
    });
  } catch (failure) {
    const result = { ...(failure as RestResult) };
    if (code && result.errMsg === "invalid_password") result.errMsg = "invalid_code";
    throw result;
  }
}

export async function changeLogin(login: string, change: LoginChange): Promise<RestResult | false> {
  const send = () => Api.updateLogin({ ...change, login });
  if (!change.userCode) return send();
  const stored = await credentials.getUserCredentials(appStore());
  const password = "password" in stored ? stored.password : "";
  return changeCredentials({ what: "login", login: change.newLogin, password }, send);
}

export async function updateUserName(login: string, newName: string) {
  if (newName === "") return;
  const setting = { owner: "account", path: ["userName"] } as const;
  const preferred = { section: "User", name: "name", value: newName };
  const isTaken = await changeSetup(setting, newName, async () => {
    const answers = await Promise.all([
      Api.updateName({ newName, login }).then(succeeded, () => false),
      // The app shows the preferred name, if there is one, instead of the account's. It is only changed here, not
      // created.
      preferences.updatePreference([preferred]).then(succeeded),
    ]);
    return answers.every(Boolean);
  });
  // The next start begins with the name that was read last.
  if (isTaken) Api.fillUserInfos();
}

export const updateGoogleHomePin = (pin: string) =>
  changeSetup({ owner: "account", path: ["googleHomePin"] }, pin, () => preferences.updateGoogleHomePin(pin));

export async function setTesterOption(option: string, isOn: boolean) {
  await credentials.setStoredTesterOption(option, isOn);
  appStore().dispatch(userSetTesterOptions(await credentials.getStoredTesterOptions()));
}

export const setGoogleHomePin = (pin: UserState["googleHomePin"]) => {
  appStore().dispatch(userSetGoogleHomePin(pin));
};

export async function restoreTesterMode() {
  if (await credentials.getIsTester()) appStore().dispatch(userSetIsTester(true));
  appStore().dispatch(userSetTesterOptions(await credentials.getStoredTesterOptions()));
}

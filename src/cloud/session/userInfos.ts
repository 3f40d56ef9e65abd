import { userFillInfos } from "@/store/actions";
import { appStore } from "@/store/appStore";
import { getPreference } from "../preferences";
import { succeeded } from "../results";
import { getUserInfos } from "./account";
import { watchSignOut } from "./signOuts";

/** Tells the store whose session this is. */
export async function fillUserInfos(isSocialAccount = false) {
  const hasSignedOut = watchSignOut();
  const [account, preferredName] = await Promise.all([getUserInfos(), getPreference("User", "name")]);
  const data = succeeded(account) ? account.res?.data : undefined;
  if (!data || hasSignedOut()) return;
  appStore().dispatch(
    userFillInfos({
      userId: data.userId,
      userName: preferredName ?? data.userName ?? "",
      ...(isSocialAccount && { socialLoginEmail: data.login }),
    }),
  );
}

import { userFillInfos } from "@/store/actions";
import { appStore } from "../injectedStore";
import { getPreference, getUserInfos } from "../preferences";

/** Tells the store whose session this is. */
export async function fillUserInfos(isSocialAccount: boolean) {
  const [account, preferredName] = await Promise.all([getUserInfos(), getPreference("User", "name")]);
  const data = account && account.res?.data;
  if (!data) return;
  appStore().dispatch(
    userFillInfos({
      userId: data.userId,
      userName: preferredName ?? data.userName ?? "",
      ...(isSocialAccount && { socialLoginEmail: data.login }),
    }),
  );
}

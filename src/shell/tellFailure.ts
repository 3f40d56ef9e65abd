import { store } from "@/cloud/store";
import { i18n } from "@/i18n";
import { showToast } from "@/platform/toasts";

/** Tells the user that something did not reach the cloud, where its answer says no more. */
export function tellFailure() {
  const { isConnected } = store.getState().network;
  showToast(i18n.t(isConnected === false ? "INTERNET_NOT_AVAILABLE" : "UNEXPECTED_ERROR_OCCURED"));
}

import { i18n } from "@/i18n";
import { showToast } from "@/platform/toasts";
import type { RecordId } from "@/records/types";
import { appState } from "@/store/appStore";

/** Why something did not reach the cloud, where its answer says no more. */
export function failureText(): string {
  const { isConnected } = appState().network;
  return i18n.t(isConnected === false ? "INTERNET_NOT_AVAILABLE" : "UNEXPECTED_ERROR_OCCURED");
}

export const tellFailure = () => showToast(failureText());

/** Tells the user which device didn't do as it was told. */
export function tellDeviceFailure(id: RecordId) {
  const { network, objects } = appState();
  const name = objects.entities.objects.get(id)?.name;
  if (network.isConnected === false || !name) tellFailure();
  else showToast(i18n.t("COMMAND_FAILED", { name }));
}

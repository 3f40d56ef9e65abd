import { useEffect, useState } from "react";
import { Api } from "@/cloud/Api";
import { REQUEST_TIMEOUT } from "@/cloud/http";
import { PAYMENT_TIME } from "@/config/pace";
import type { RecordId } from "@/records/types";
import { appState, appStore } from "@/store/appStore";
import { getObjectById } from "@/store/selectors";

/** For how long the page waits before it looks for itself, and lets the user go on, in ms. */
const PATIENCE = 45_000;

/** When door bells were paid for on this phone, for as long as the cloud hasn't heard of it. */
const payments = new Map<RecordId | undefined, number>();

const timeSincePayment = (bellId: RecordId | undefined) => Date.now() - (payments.get(bellId) ?? 0);

function keepPayment(bellId: RecordId | undefined) {
  payments.set(bellId, Date.now());
  // Once the cloud has heard of it, the user may end the subscription, and want a new one at once.
  const stopListening = appStore().subscribe(() => {
    const bell = getObjectById(appState(), bellId);
    if (!bell || bell.flags?.disabled) return;
    payments.delete(bellId);
    stopListening();
  });
}

/**
 * Whether a door bell has been paid for, and the cloud is yet to hear of it. Until then its card asks for the payment:
 * whoever follows it finds the page waiting, and doesn't pay twice.
 */
export function usePaymentNews(bellId: RecordId | undefined) {
  const [stage, setStage] = useState<"unpaid" | "awaited" | "late">(() =>
    timeSincePayment(bellId) < PAYMENT_TIME ? "awaited" : "unpaid",
  );
  useEffect(() => {
    if (stage !== "awaited" || bellId === undefined) return;
    const timer = setTimeout(() => {
      setStage("late");
      // The word of the change may have been lost.
      Api.readRecord(bellId, REQUEST_TIMEOUT);
    }, PATIENCE - timeSincePayment(bellId));
    return () => clearTimeout(timer);
  }, [stage, bellId]);
  return {
    stage,
    notePayment() {
      keepPayment(bellId);
      setStage("awaited");
    },
  };
}

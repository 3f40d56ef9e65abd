import { useEffect, useState } from "react";
import { Api } from "@/cloud/Api";
import { REQUEST_TIMEOUT } from "@/cloud/http";
import { PAYMENT_TIME } from "@/config/pace";
import type { RecordId } from "@/records/types";

/** When door bells were paid for on this phone. */
const payments = new Map<RecordId | undefined, number>();

const patienceWith = (bellId: RecordId | undefined) =>
  (payments.get(bellId) ?? 0) + PAYMENT_TIME - Date.now();

/**
 * Whether a door bell has been paid for, and the cloud is yet to hear of it. Until then its card asks for the payment:
 * whoever follows it finds the page waiting, and doesn't pay twice.
 */
export function usePaymentNews(bellId: RecordId | undefined) {
  const [stage, setStage] = useState<"unpaid" | "awaited" | "late">(() =>
    patienceWith(bellId) > 0 ? "awaited" : "unpaid",
  );
  useEffect(() => {
    if (stage !== "awaited" || bellId === undefined) return;
    const timer = setTimeout(async () => {
      // The word of the change may have been lost.
      await Api.readRecord(bellId, REQUEST_TIMEOUT);
      setStage("late");
    }, patienceWith(bellId));
    return () => clearTimeout(timer);
  }, [stage, bellId]);
  return {
    stage,
    notePayment() {
      payments.set(bellId, Date.now());
      setStage("awaited");
    },
  };
}

import { useEffect, useState } from "react";
import { getPayments, type PaymentEndPoints } from "@/cloud/session/account";

export const getPaymentEndPoints = getPayments;

/** Asked for once by each visit; nothing until the cloud has answered. */
export function usePaymentEndPoints(): PaymentEndPoints | undefined {
  const [endPoints, setEndPoints] = useState<PaymentEndPoints>();
  useEffect(() => {
    getPaymentEndPoints().then(setEndPoints);
  }, []);
  return endPoints;
}

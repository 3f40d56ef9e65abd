import { useEffect, useState } from "react";
import { Api, type PaymentEndPoints } from "@/cloud/Api";

export const getPaymentEndPoints = Api.getPayments;

/** Asks the cloud once for each visit of the page. Returns `undefined` until it has answered. */
export function usePaymentEndPoints(): PaymentEndPoints | undefined {
  const [endPoints, setEndPoints] = useState<PaymentEndPoints>();
  useEffect(() => {
    getPaymentEndPoints().then(setEndPoints);
  }, []);
  return endPoints;
}

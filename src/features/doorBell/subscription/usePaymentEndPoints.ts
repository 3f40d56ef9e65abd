import { useEffect, useState } from "react";
import { Api, type PaymentEndPoints } from "@/cloud/Api";

export const getPaymentEndPoints = Api.getPayments;

/** Asked for once by each visit; nothing until the cloud has answered. */
export function usePaymentEndPoints(): PaymentEndPoints | undefined {
  const [endPoints, setEndPoints] = useState<PaymentEndPoints>();
  useEffect(() => {
    getPaymentEndPoints().then(setEndPoints);
  }, []);
  return endPoints;
}

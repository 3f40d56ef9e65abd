import { useEffect } from "react";
import { whenAccountIsFull } from "@/cloud/session/tellNewToken";
import { useDialog } from "@/ui";
import { tellRefusal } from "./tellRefusal";

/**
 * Tells the user when the account has no room for this phone, which then gets no alerts. A sign-in with a mailed code
 * succeeds all the same.
 */
export function FullAccountNotice() {
  const dialog = useDialog();
  useEffect(() => whenAccountIsFull(() => tellRefusal(dialog, { errMsg: "too_much_mobiles" })), [dialog]);
  return null;
}

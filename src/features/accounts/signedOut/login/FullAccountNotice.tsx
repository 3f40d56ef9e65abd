import { useEffect } from "react";
import { whenAccountIsFull } from "@/cloud/session/tellNewToken";
import { useDialog } from "@/ui";
import { tellRefusal } from "./tellRefusal";

/** A sign-in with a mailed code succeeds even if the account has no room for this phone, which then can't be rung. */
export function FullAccountNotice() {
  const dialog = useDialog();
  useEffect(() => whenAccountIsFull(() => tellRefusal(dialog, { errMsg: "too_much_mobiles" })), [dialog]);
  return null;
}

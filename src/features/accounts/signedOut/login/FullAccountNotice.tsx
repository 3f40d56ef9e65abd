import { useEffect } from "react";
import { whenAccountIsFull } from "@/cloud/session/tellNewToken";
import { useDialog } from "@/ui";
import { tellRefusal } from "./tellRefusal";

/** Whoever got in with a mailed code may find no room for this phone: it can't be rung then. */
export function FullAccountNotice() {
  const dialog = useDialog();
  useEffect(() => whenAccountIsFull(() => tellRefusal(dialog, { errMsg: "too_much_mobiles" })), [dialog]);
  return null;
}

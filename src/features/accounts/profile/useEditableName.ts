import { useState } from "react";
import { showToast } from "@/platform/toasts";
import { useUser } from "@/shell/UserContext";
import { type Failure, failureText } from "../forms/failureText";
import { type FullName, joinFullName, splitFullName } from "./fullName";

/** The user's name. A change shows at once, and is taken back when the cloud refuses it. */
export function useEditableName() {
  const { userName, updateUserName } = useUser();
  const [pendingName, setPendingName] = useState<string>();
  /** As typed: a name alone doesn't tell where a first name of two words ends. */
  const [typed, setTyped] = useState<FullName>();
  const shownName = pendingName ?? userName;
  const fullName = typed && joinFullName(typed) === shownName ? typed : splitFullName(shownName);

  async function changeName(text: string, part: keyof FullName) {
    const value = text.trim();
    if (!value) return;
    const parts = { ...fullName, [part]: value };
    const newName = joinFullName(parts);
    setTyped(parts);
    setPendingName(newName);
    try {
      await updateUserName(newName);
    } catch (failure) {
      showToast(failureText(failure as Failure));
    }
    // A later change may be on its way by now.
    setPendingName((pending) => (pending === newName ? undefined : pending));
  }

  return { fullName, changeName };
}

import { useState } from "react";
import { useUser } from "@/shell/UserContext";
import { type FullName, joinFullName, splitFullName } from "./fullName";

/** The user's name, in two parts. */
export function useEditableName() {
  const { userName, updateUserName } = useUser();
  /** The two parts as typed: the joined name doesn't tell where a first name of two words ends. */
  const [typed, setTyped] = useState<FullName>();
  const fullName = typed && joinFullName(typed) === userName ? typed : splitFullName(userName);

  function changeName(text: string, part: keyof FullName) {
    const parts = { ...fullName, [part]: text.trim() };
    setTyped(parts);
    updateUserName(joinFullName(parts));
  }

  return { fullName, changeName };
}

import { useEffect, useId } from "react";
import { keepAwake } from "./keepAwake";

/** The screen neither dims nor locks while any component wants it awake. */
export function useScreenAwake(isWanted = true) {
  const holder = useId();
  useEffect(() => (isWanted ? keepAwake(holder) : undefined), [holder, isWanted]);
}

import type { ReactNode } from "react";
import type { Navigation } from "@/shell/navigation/routes";
import { SignedOutFrame } from "../page/SignedOutFrame";
import { onePageBack, useWayBack } from "../page/useWayBack";

/** The cross leads to the login screen, the phone's back button to the page before, which can mail a new code. */
export function LostPasswordFrame({ navigation, children }: { navigation: Navigation; children: ReactNode }) {
  useWayBack(onePageBack);
  return (
    <SignedOutFrame close={() => navigation.navigate("Auth", { screen: "Login" })}>{children}</SignedOutFrame>
  );
}

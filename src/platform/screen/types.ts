import type { ReactNode } from "react";

export interface PhoneScreenProps {
  children: ReactNode;
}

export interface StatusIconsProps {
  /** Dark ones for a light ground. */
  color: "dark" | "light";
}

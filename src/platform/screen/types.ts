import type { ReactNode } from "react";

export interface PhoneScreenProps {
  children: ReactNode;
}

export interface StatusIconsProps {
  /** Dark icons are for a light background. */
  color: "dark" | "light";
}

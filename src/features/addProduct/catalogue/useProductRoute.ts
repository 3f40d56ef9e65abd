import { useRoute } from "@react-navigation/native";
import type { RouteOf } from "@/shell/navigation/routes";
import type { WizardRoute } from "./selection";

/** The product for which the catalogue opened a screen. Other places may open the screen without one. */
export function useProductRoute(): string | undefined {
  return useRoute<RouteOf<WizardRoute>>().params?.productId;
}

import { type RouteProp, useRoute } from "@react-navigation/native";

/** The product for which the catalogue opened a screen. Other places may open the screen without one. */
export function useProductRoute(): string | undefined {
  return useRoute<RouteProp<Record<string, { productId?: string } | undefined>>>().params?.productId;
}

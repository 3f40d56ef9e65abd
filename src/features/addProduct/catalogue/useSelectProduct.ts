import type { ProductCategory } from "@/config/catalogue/categories";
import { useStep } from "@/shell/navigation/useStep";
import { routeOfProduct } from "./selection";

/** Opens the list of a category, or the wizard of a product. */
export function useSelectProduct() {
  const { navigation, goTo } = useStep();
  return (choice: ProductCategory | string) => {
    if (typeof choice !== "string") navigation.navigate("SelectProductRound2", { productId: choice });
    else goTo(routeOfProduct(choice, navigation.getState().routeNames), { productId: choice });
  };
}

import { type NavigationProp, type ParamListBase, useNavigation } from "@react-navigation/native";
import type { ProductCategory } from "@/config/catalogue/categories";
import { routeOfProduct } from "./selection";

/** Opens the list of a category, or the wizard of a product. */
export function useSelectProduct() {
  const navigation = useNavigation<NavigationProp<ParamListBase>>();
  return (choice: ProductCategory | string) => {
    const route =
      typeof choice === "string"
        ? routeOfProduct(choice, navigation.getState().routeNames)
        : "SelectProductRound2";
    navigation.navigate(route, { productId: choice });
  };
}

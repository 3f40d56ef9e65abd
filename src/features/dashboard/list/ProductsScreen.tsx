import { DrawerStatusContext } from "@react-navigation/drawer";
import { useNavigation } from "@react-navigation/native";
import { useContext, useEffect } from "react";
import { backButton } from "@/platform/backButton";
import { useAppSelector } from "@/store/hooks";
import { getObjectsVisible } from "@/store/selectors";
import { ProductsTemplateScreen } from "./ProductsTemplateScreen";
import { SimpleListWithReorder } from "./SimpleListWithReorder";
import { useStoredOrder } from "./storedOrder";

export interface ProductsScreenProps {
  /** Opens the page of an alert that was pressed while the app was closed. */
  openAlert?: (alert: Record<string, unknown>) => void;
}

/** The dashboard: every device of the home, in the user's order. */
export function ProductsScreen({ openAlert }: ProductsScreenProps) {
  const navigation = useNavigation();
  const visible = useAppSelector(getObjectsVisible);
  const isProductJustAdded = useAppSelector(({ app }) => app.focusAddedProduct);
  const pending = useAppSelector(({ notificationPush }) => notificationPush.fromBackground);
  const { shown, reorder } = useStoredOrder("all", visible);
  const isMenuOpen = useContext(DrawerStatusContext) === "open";
  const hasProducts = Boolean(shown?.length);

  useEffect(() => {
    // What an alert leads to can only be shown once its device is known.
    if (hasProducts && pending) openAlert?.({ ...pending });
  }, [hasProducts, pending, openAlert]);

  // The back button does nothing here, because it would close the app. It only closes an open menu.
  useEffect(
    () => backButton.subscribe(() => !isMenuOpen && navigation.isFocused()),
    [navigation, isMenuOpen],
  );

  return (
    <ProductsTemplateScreen productsNumber={visible.length}>
      <SimpleListWithReorder source={shown} onReorder={reorder} productJustAdded={isProductJustAdded} />
    </ProductsTemplateScreen>
  );
}

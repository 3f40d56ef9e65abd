import { DrawerStatusContext } from "@react-navigation/drawer";
import { useNavigation } from "@react-navigation/native";
import { useContext, useEffect } from "react";
import { processBackgroundNotification } from "@/features/alerts";
import { backButton } from "@/platform/backButton";
import { useAppSelector } from "@/store/hooks";
import { getObjectsVisible } from "@/store/selectors";
import { ProductsTemplateScreen } from "./ProductsTemplateScreen";
import { SimpleListWithReorder } from "./SimpleListWithReorder";
import { useStoredOrder } from "./storedOrder";

/** The dashboard: every device of the home, in the user's order. */
export function ProductsScreen() {
  const navigation = useNavigation();
  const visible = useAppSelector(getObjectsVisible);
  const isProductJustAdded = useAppSelector(({ app }) => app.focusAddedProduct);
  const pending = useAppSelector(({ notificationPush }) => notificationPush.fromBackground);
  const { shown, reorder } = useStoredOrder("all", visible);
  const isMenuOpen = useContext(DrawerStatusContext) === "open";
  const hasProducts = Boolean(shown?.length);

  useEffect(() => {
    // What an alert leads to can only be shown once its device is known.
    if (hasProducts && pending) processBackgroundNotification({ ...pending });
  }, [hasProducts, pending]);

  // On its first screen the back button would close the app; it may close the menu above it.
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

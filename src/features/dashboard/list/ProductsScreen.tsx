import { useAppSelector } from "@/store/hooks";
import { getObjectsVisible } from "@/store/selectors";
import { ProductsTemplateScreen } from "./ProductsTemplateScreen";

export function ProductsScreen() {
  const visible = useAppSelector(getObjectsVisible);
  return <ProductsTemplateScreen productsNumber={visible.length} />;
}

import { useRoute } from "@react-navigation/native";
import type { RouteOf } from "@/shell/navigation/routes";
import { ProductToCome } from "../catalogue/ProductToCome";

/** Where the products without a wizard of their own will be handed the Wi-Fi. */
export function AddProductScreenSmartConfig() {
  return (
    <ProductToCome productId={useRoute<RouteOf<"AddProductSmartConfig">>().params?.kavelaObjectType} close />
  );
}

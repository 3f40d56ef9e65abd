import { type RouteProp, useRoute } from "@react-navigation/native";
import { ProductToCome } from "../catalogue/WizardToComeScreen";

type SmartConfigRoute = RouteProp<Record<string, { kavelaObjectType?: string } | undefined>>;

/** Where the products without a wizard of their own will be handed the Wi-Fi. */
export function AddProductScreenSmartConfig() {
  return <ProductToCome productId={useRoute<SmartConfigRoute>().params?.kavelaObjectType} close />;
}

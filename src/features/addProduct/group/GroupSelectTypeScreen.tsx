import {
  type NavigationProp,
  type ParamListBase,
  type RouteProp,
  useNavigation,
  useRoute,
} from "@react-navigation/native";
import { useTranslation } from "react-i18next";
import { AddProductPage } from "../AddProductPage";
import { KavelaProducts } from "./KavelaProducts";

/** What the new group will be made of. */
export function GroupSelectTypeScreen() {
  const { t } = useTranslation();
  const navigation = useNavigation<NavigationProp<ParamListBase>>();
  const { groupName } = useRoute<RouteProp<{ GroupSelectType: { groupName: string } }>>().params;
  return (
    <AddProductPage title={t("PRODUCT_MODEL").toUpperCase()} close>
      <KavelaProducts
        isGroup
        selectionCallback={(productType) =>
          navigation.navigate("GroupSelectProducts", { groupName, productType })
        }
      />
    </AddProductPage>
  );
}

/*
 * Asks for the kind of product and passes it on, together with the group's name from the previous
 * step, to the screen that selects the members.
 */
import { useNavigation, useRoute } from "@react-navigation/native";
import { useTranslation } from "react-i18next";
import type { Navigation, RouteOf } from "@/shell/navigation/routes";
import { AddProductPage } from "../AddProductPage";
import { KavelaProducts } from "./KavelaProducts";

/** Asks which kind of devices the new group is made of. */
export function GroupSelectTypeScreen() {
  const { t } = useTranslation();
  const navigation = useNavigation<Navigation>();
  // Not used here, but GroupSelectProducts needs it to name the group.
  const { groupName } = useRoute<RouteOf<"GroupSelectType">>().params;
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

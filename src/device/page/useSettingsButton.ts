import { useNavigation } from "@react-navigation/native";
import { useEffect } from "react";
import type { Navigation } from "@/shell/navigation/routes";
import { useAppSelector } from "@/store/hooks";
import { getObjectById } from "@/store/selectors";
import type { DetailsProps } from "../contract";

/** Gives the page's header a button that opens the device's settings. */
export function useSettingsButton({ itemId, setSettings }: Pick<DetailsProps, "itemId" | "setSettings">) {
  const navigation = useNavigation<Navigation>();
  const typeName = useAppSelector((state) => getObjectById(state, itemId)?.typeName);
  useEffect(() => {
    setSettings?.(() => navigation.navigate("ProductSettings", { typeName, itemId }));
  }, [setSettings, navigation, typeName, itemId]);
}

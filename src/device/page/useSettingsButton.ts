import { useNavigation } from "@react-navigation/native";
import { useEffect } from "react";
import type { Navigation } from "@/shell/navigation/routes";
import { useAppSelector } from "@/store/hooks";
import { getObjectById } from "@/store/selectors";
import type { DetailsProps } from "../contract";

interface SettingsButtonOptions extends Pick<DetailsProps, "itemId" | "setSettings"> {
  /** The type whose settings the button opens, if that isn't the record's own. */
  type?: string;
}

/** Gives the page's header a button that opens the device's settings. */
export function useSettingsButton({ itemId, setSettings, type }: SettingsButtonOptions) {
  const navigation = useNavigation<Navigation>();
  const ownType = useAppSelector((state) => getObjectById(state, itemId)?.typeName);
  const typeName = type ?? ownType;
  useEffect(() => {
    setSettings?.(() => navigation.navigate("ProductSettings", { typeName, itemId }));
  }, [setSettings, navigation, typeName, itemId]);
}

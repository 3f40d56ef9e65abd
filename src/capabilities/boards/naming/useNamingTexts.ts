import { useTranslation } from "react-i18next";
import type { GiveNameDatas } from "../stepParams";

/** What the naming step says, in the words of the product that is being installed. */
export function useNamingTexts(namespace: "motor" | "orbelle"): GiveNameDatas {
  const { t } = useTranslation();
  const text = (key: string) => t(`${namespace}:GIVE_NAME_${key}`);
  const presets = [text("OPTION_1_LABEL"), text("OPTION_2_LABEL")];
  return {
    headerTitle: text("HEADER"),
    question: text("QUESTION"),
    options: presets.map((preset) => ({ label: preset, value: preset })),
    custom: text("CUSTOM"),
  };
}

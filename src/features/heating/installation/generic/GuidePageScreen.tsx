import { useTranslation } from "react-i18next";
import { BoardGuide } from "@/capabilities/boards/pages";

const steps = [1, 2];

/** What to do before any board is installed. No step follows: the guide ends in the catalogue. */
export function GuidePageScreen() {
  const { t } = useTranslation("motor");
  return (
    <BoardGuide
      title={`${t("GUIDE_TITLE")}GENERIC`}
      next="AddGenericProduct"
      pages={steps.map((step) => ({
        picture: "installation",
        step: `${t("STEP")} ${step}/${steps.length}`,
        title: t(`GUIDE_STEP_${step}_TITLE`),
        body: t(`GUIDE_STEP_${step}_DESCRIPTION`),
      }))}
    />
  );
}

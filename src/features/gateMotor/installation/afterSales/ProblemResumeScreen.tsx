import { useState } from "react";
import { useTranslation } from "react-i18next";
import { useBleWizard } from "@/capabilities/boards/pages";
import { useObject } from "@/device/useObject";
import { useStep } from "@/shell/navigation/useStep";
import { FirmwarePage } from "./FirmwarePage";

/** Leads back from the customer service's update to the ordinary installation. */
export function ProblemResumeScreen() {
  const { t } = useTranslation("motor");
  const { params, goTo } = useStep<"ProblemResume">();
  const { resumeItemId } = useBleWizard();
  const { statuses } = useObject(resumeItemId ?? params.itemId ?? -1);
  const [firmware] = useState(() => String(statuses?.board_firmware ?? ""));
  return (
    <FirmwarePage
      header={t("CYLINDERS_GENERIC_HEADER")}
      title={t("CYLINDER_WIZARD_RESUME_TITLE")}
      body={t("CYLINDER_WIZARD_RESUME_BODY")}
      firmware={firmware}
      button={t("CYLINDER_WIZARD_RESUME_BUTTON")}
      onPress={() => params.next && goTo(params.next)}
    />
  );
}

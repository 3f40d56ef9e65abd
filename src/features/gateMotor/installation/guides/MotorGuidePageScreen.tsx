/*
 * Builds four guide pages from the reference of the device that was found, and passes them to
 * `BoardGuide` with the step that follows. The reference decides the picture and the text of the
 * third page and the gate drawn on the fourth, while the wizard's `resumeItemId` decides where the
 * guide leads.
 */
import { useTranslation } from "react-i18next";
import { BoardGuide, useBleWizard } from "@/capabilities/boards/pages";
import { findEntry } from "@/config/findEntry";
import type { IllustrationName } from "@/icons";
import { phoneOS } from "@/platform/phoneOS";
import { useStep } from "@/shell/navigation/useStep";

const engagingMotor: Record<string, IllustrationName> = {
  "QVN-438101": "jackMotor",
  "QVN-438102": "slidingMotor",
  "QVN-438103": "swingMotor",
};

/** How to prepare the kit that was found, before its motors move. */
export function MotorGuidePageScreen() {
  const { t } = useTranslation("motor");
  const { foundDevice, resumeItemId } = useBleWizard();
  const { params } = useStep<"AddMotorGuide">();

  const kit = foundDevice?.reference;
  // For "QVN-438102" the third text is `GUIDE_STEP_2_QVN-438102` and the last picture a sliding
  // gate. Any other reference, or none, gets the swing gate there.
  const pages: { picture?: IllustrationName; text: string }[] = [
    { picture: "installation", text: "GUIDE_STEP_1" },
    { picture: "wifiPassword", text: "TAKE_YOUR_WIFI_PASSWORD" },
    { picture: findEntry(engagingMotor, kit), text: `GUIDE_STEP_2_${kit}` },
    { picture: kit === "QVN-438102" ? "slidingGateOpening" : "swingGateOpening", text: "GUIDE_STEP_3" },
  ];
  // A gate that isn't registered yet is registered first. While the customer service helps, `params.next` would skip
  // that.
  const next = resumeItemId === null ? "CreateOnServerFirst" : (params.next ?? "AddMotorTest");
  // The body has two keys because the texts differ in their endings: `_DESCRIPTION` is tried
  // first, then `_BODY`.
  return (
    <BoardGuide
      title={t("GUIDE_TITLE")}
      needsBluetooth={phoneOS() === "android"}
      next={next}
      skip={t("TEST_BUTTON_IGNORE")}
      pages={pages.map(({ picture, text }) => ({
        picture,
        title: t(`${text}_TITLE`),
        body: t([`${text}_DESCRIPTION`, `${text}_BODY`]),
      }))}
    />
  );
}

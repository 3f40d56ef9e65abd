import { useRef } from "react";
import { useTranslation } from "react-i18next";
import { useObject } from "@/device/useObject";
import { useStep } from "@/shell/navigation/useStep";
import { FirmwarePage } from "./FirmwarePage";

/** Waits while the customer service updates the board through the cloud; the user says when it is done. */
export function UpdatingFirmwareScreen() {
  const { t } = useTranslation("motor");
  const { params, goTo } = useStep<"updatingFirmware">();
  const { statuses } = useObject(params.itemId ?? -1);
  // Keeps the last known version, because a board that restarts reports none for a while.
  const firmware = useRef("");
  firmware.current = String(statuses?.board_firmware || firmware.current);

  // The Wi-Fi step hands on its own params, whose `next` leads back to this very step.
  const next = params.nextForced ?? params.next;
  return (
    <FirmwarePage
      header={t("CYLINDER_WIZARD_RESUME_HEADER")}
      title={t("CYLINDER_WIZARD_WAIT_FIRMWARE_UPDATE")}
      body={t("CYLINDER_WIZARD_WAIT_FIRMWARE_UPDATE_BODY")}
      firmware={firmware.current}
      button={t("NEXT")}
      onPress={() => next && goTo(next)}
    />
  );
}

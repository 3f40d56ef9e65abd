import { useState } from "react";
import { useTranslation } from "react-i18next";
import { ModalContainer, Waiting } from "@/ui";

interface EraseDialogProps {
  /** Rejects when a remote control is left, or may be. */
  erase: () => Promise<unknown>;
  onCancel: () => void;
  onErased: () => void;
}

/** Asks once for all remote controls, and stays until it can tell that none is left. */
export function EraseDialog({ erase, onCancel, onErased }: EraseDialogProps) {
  const { t } = useTranslation("motor");
  const [stage, setStage] = useState<"question" | "erasing" | "erased" | "failed">("question");
  const start = () => {
    setStage("erasing");
    erase().then(
      () => setStage("erased"),
      () => setStage("failed"),
    );
  };
  const cancel = { label: t("translation:CANCEL"), callback: onCancel, altStyle: true, noBorder: true };
  const content = {
    question: {
      title: t("REMOTE_DELETE_POPUP_TITLE"),
      buttons: [{ label: t("REMOTE_DELETE_BUTTON"), callback: start }, cancel],
    },
    erasing: { title: t("REMOTE_DELETE_POPUP_PROCESS_TITLE"), illustration: <Waiting /> },
    erased: {
      title: t("REMOTE_DELETE_POPUP_PROCESS_COMPLETE"),
      buttons: [{ label: t("translation:OK"), callback: onErased }],
    },
    failed: {
      title: t("REMOTE_DELETE_FAILED_TITLE"),
      description: t("REMOTE_DELETE_FAILED_BODY"),
      buttons: [{ label: t("RESTART"), callback: start }, cancel],
    },
  };
  return <ModalContainer hideCloseButton illustrationPos="afterTitle" {...content[stage]} />;
}

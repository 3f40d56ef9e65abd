import { useEffect, useEffectEvent } from "react";
import { useTranslation } from "react-i18next";
import { ModalContainer, useDialog, useIsHeld } from "@/ui";
import { unseenGate } from "./appMotion";
import { useMovingGateWarning } from "./useMovingGateWarning";

function Notice({ onRead }: { onRead: () => void }) {
  const { t } = useTranslation();
  const { title, body, help } = useMovingGateWarning();
  return (
    <ModalContainer
      hideCloseButton
      title={title}
      description={body}
      buttons={[
        ...(help ? [{ label: help.label, callback: help.give }] : []),
        { label: t("OK"), altStyle: true, callback: onRead },
      ]}
    />
  );
}

/** Warns of a gate that may be moving, if no page does so. Closes when the gate has stopped or the user presses OK. */
export function MovingGateNotice() {
  const dialog = useDialog();
  const isUnseen = useIsHeld(unseenGate);
  const tell = useEffectEvent(() => {
    if (isUnseen) dialog.show((answer) => <Notice onRead={() => answer()} />, { isStatic: true });
    else dialog.close();
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: runs only when `isUnseen` changes.
  useEffect(() => tell(), [isUnseen]);
  return null;
}

import { useEffect, useEffectEvent } from "react";
import { useTranslation } from "react-i18next";
import { ModalContainer, useDialog, useIsHeld } from "@/ui";
import { unseenGate } from "./appMotion";
import { useMovingGate } from "./useMovingGate";

function Notice({ onRead }: { onRead: () => void }) {
  const { t } = useTranslation();
  const { title, body, help } = useMovingGate();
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

/** Says that a gate may be moving where no page does, until it was stopped or the user has read it. */
export function MovingGateNotice() {
  const dialog = useDialog();
  const isUnseen = useIsHeld(unseenGate);
  const tell = useEffectEvent(() => {
    if (isUnseen) dialog.show((answer) => <Notice onRead={() => answer()} />, { isStatic: true });
    else dialog.close();
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: only news opens it.
  useEffect(() => tell(), [isUnseen]);
  return null;
}

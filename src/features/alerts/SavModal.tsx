import { useEffect, useRef } from "react";
import { useTranslation } from "react-i18next";
import { sendAssistanceConsent } from "@/shell/assistanceConsent";
import { deleteSavNotification } from "@/store/actions";
import { useAppDispatch } from "@/store/hooks";
import type { PushEntry } from "@/store/state";
import { ModalContainer } from "@/ui";
import { useGlobalModal } from "@/ui/modal/GlobalModalContext";

const texts = {
  CREATED: ["account:ALLOW_ASS_ACCESS_TITLE", "account:ALLOW_ASS_ACCESS_BODY"],
  CANCELED: ["account:ASS_ACCESS_CANCELED_TITLE", "account:ASS_ACCESS_CANCELED_BODY"],
  TERMINATED: ["account:ASS_ACCESS_TERMINATED_TITLE", "account:ASS_ACCESS_TERMINATED_BODY"],
} as const;

type AssistanceState = keyof typeof texts;

interface DialogProps {
  state: AssistanceState;
  onAllow: () => void;
  onRefuse: () => void;
  onAcknowledge: () => void;
}

function AssistanceDialog({ state, onAllow, onRefuse, onAcknowledge }: DialogProps) {
  const { t } = useTranslation();
  const [title, body] = texts[state];
  const buttons =
    state === "CREATED"
      ? [
          { label: t("account:AGREE"), callback: onAllow },
          { label: t("CANCEL"), callback: onRefuse, altStyle: true, noBorder: true },
        ]
      : [{ label: "OK", callback: onAcknowledge }];
  return <ModalContainer title={t(title)} description={t(body)} buttons={buttons} />;
}

interface UnsentDialogProps {
  consent: boolean;
  onRepeat: () => void;
  onGiveUp: () => void;
}

function UnsentDialog({ consent, onRepeat, onGiveUp }: UnsentDialogProps) {
  const { t } = useTranslation("alerts");
  const buttons = [
    { label: t("TRY_AGAIN"), callback: onRepeat },
    { label: t("translation:CANCEL"), callback: onGiveUp, altStyle: true, noBorder: true },
  ];
  const description = t(consent ? "ACCESS_NOT_OPEN" : "ACCESS_MAY_BE_OPEN");
  return <ModalContainer title={t("ANSWER_NOT_SENT")} description={description} buttons={buttons} />;
}

/** Asks whether the customer service may use the account, and tells when it no longer needs to. */
export function SavModal({ notification }: { notification: PushEntry }) {
  const dispatch = useAppDispatch();
  const modal = useGlobalModal();
  const isOpen = useRef(false);
  const state = notification.message.state as AssistanceState;

  const close = () => {
    isOpen.current = false;
    modal.close();
  };

  /** Goes on after this component has left: nobody may take an access for refused that still stands open. */
  const send = async (consent: boolean) => {
    if (await sendAssistanceConsent(consent)) return;
    const repeat = () => {
      modal.close();
      send(consent);
    };
    const dialog = <UnsentDialog consent={consent} onRepeat={repeat} onGiveUp={modal.close} />;
    modal.setContent(dialog, { type: "centered" });
    modal.open();
  };

  const answer = (consent: boolean) => {
    close();
    dispatch(deleteSavNotification());
    send(consent);
  };

  const ask = () => {
    if (!Object.hasOwn(texts, state)) return;
    const refuse = () => answer(false);
    const acknowledge = () => {
      close();
      send(false);
    };
    const dialog = (
      <AssistanceDialog
        state={state}
        onAllow={() => answer(true)}
        onRefuse={refuse}
        onAcknowledge={acknowledge}
      />
    );
    modal.setContent(dialog, { type: "centered" }, refuse);
    modal.open();
    isOpen.current = true;
  };

  const actions = useRef({ ask, close });
  actions.current = { ask, close };
  // News that is repeated opens no second dialog; a request does, since another dialog may have taken its place.
  const news = state === "CREATED" ? notification.timestamp : state;
  // biome-ignore lint/correctness/useExhaustiveDependencies: only news opens a dialog.
  useEffect(() => actions.current.ask(), [news]);
  useEffect(
    () => () => {
      if (isOpen.current) actions.current.close();
    },
    [],
  );
  return null;
}

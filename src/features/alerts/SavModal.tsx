import { useEffect, useEffectEvent } from "react";
import { useTranslation } from "react-i18next";
import { endAssistance, sendAssistanceConsent } from "@/shell/assistanceConsent";
import { deleteSavNotification } from "@/store/actions";
import { useAppDispatch, useAppSelector } from "@/store/hooks";
import { getUser } from "@/store/selectors";
import type { PushEntry } from "@/store/state";
import { useDialog } from "@/ui";

const texts = {
  CREATED: ["account:ALLOW_ASS_ACCESS_TITLE", "account:ALLOW_ASS_ACCESS_BODY"],
  CANCELED: ["account:ASS_ACCESS_CANCELED_TITLE", "account:ASS_ACCESS_CANCELED_BODY"],
  TERMINATED: ["account:ASS_ACCESS_TERMINATED_TITLE", "account:ASS_ACCESS_TERMINATED_BODY"],
} as const;

type AssistanceState = keyof typeof texts;

/** Asks whether the customer service may use the account, and tells when that is no longer needed. */
export function SavModal({ notification }: { notification?: PushEntry }) {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const news = useDialog();
  const failure = useDialog();
  const { email, socialLoginEmail } = useAppSelector(getUser);
  const state = notification?.message.state as AssistanceState;

  /** Asks again after each failure: the user must not think that the access is closed while it is still open. */
  const send = async (consent: boolean) => {
    if (await sendAssistanceConsent(consent)) return;
    const isRepeated = await failure.ask({
      title: t("alerts:ANSWER_NOT_SENT"),
      body: t(consent ? "alerts:ACCESS_NOT_OPEN" : "alerts:ACCESS_MAY_BE_OPEN"),
      yes: t("alerts:TRY_AGAIN"),
    });
    if (isRepeated) send(consent);
    else endAssistance();
  };

  const showNews = useEffectEvent(async () => {
    if (!Object.hasOwn(texts, state)) return news.close();
    const isRequest = state === "CREATED";
    const [title, body] = texts[state];
    const choices = isRequest
      ? [
          { label: t("account:AGREE"), value: "allow" },
          { label: t("CANCEL"), value: "refuse", altStyle: true, noBorder: true },
        ]
      : [{ label: "OK", value: "acknowledge" }];
    // The request may have been meant for an account that this phone has left: the user sees which one would be opened.
    const text = isRequest ? `${t(body)}\n\n${socialLoginEmail ?? email}` : t(body);
    const answer = await news.choose({ title: t(title), body: text, choices, comesByItself: true });
    if (answer !== "acknowledge") dispatch(deleteSavNotification());
    send(answer === "allow");
  });
  // Repeated news opens no second dialog, but a repeated request does.
  const latest = state === "CREATED" ? notification?.timestamp : state;
  // biome-ignore lint/correctness/useExhaustiveDependencies: only news opens a dialog.
  useEffect(() => {
    showNews();
  }, [latest]);
  return null;
}

import { NavigationContext } from "@react-navigation/native";
import { Fragment, type ReactNode, useContext, useEffect, useMemo, useState } from "react";
import { useTranslation } from "react-i18next";
import { colors, useTheme } from "@/theme";
import type { DialogOwner } from "./DialogQueue";
import { DialogQueueContext } from "./DialogQueueContext";
import { ModalContainer, type ModalContainerProps } from "./ModalContainer";
import type { ModalButton } from "./ModalContent";
import type { GlobalModalType } from "./types";

interface Place {
  /** "centered" by default. */
  type?: GlobalModalType;
  /** Only the dialog's own controls close it. */
  isStatic?: boolean;
}

interface Card extends Place, Omit<ModalContainerProps, "description" | "buttons"> {
  title: string;
  body?: ReactNode;
}

interface Choice<T> extends Omit<ModalButton, "callback" | "id"> {
  value: T;
}

type Answer<T> = (value?: T) => void;

export interface Dialogs {
  /** Resolves to whether the user says yes. */
  ask(question: Card & { yes: string; no?: string; isDeletion?: boolean }): Promise<boolean>;
  /** Resolves when the user has read the news. */
  tell(news: Card & { ok?: string }): Promise<void>;
  /** Resolves to the value of the pressed button, or to `undefined` if the user closes the dialog. */
  choose<T>(question: Card & { choices: readonly Choice<T>[] }): Promise<T | undefined>;
  /** Shows a card of your own until it answers. Resolves to its answer, or to `undefined` if the user closes it. */
  show<T = void>(card: (answer: Answer<T>) => ReactNode, place?: Place): Promise<T | undefined>;
  /** Takes back the dialog that is open or waits, such as a notice about work that has ended. */
  close(): void;
}

let count = 0;

/**
 * The dialogs of one component, which has one at a time: the next takes the place of the last. A dialog waits while
 * another component's dialog is open, and while its own page isn't in front. The back button and a tap beside the
 * dialog answer like "no". A dialog that was replaced or taken back, or whose component has gone, never resolves.
 *
 * A dialog only asks or tells. How far the work has come, and what it waits for, is shown by the page.
 */
export function useDialog(): Dialogs {
  const { t } = useTranslation();
  const { theme } = useTheme();
  const queue = useContext(DialogQueueContext);
  if (!queue) throw new Error("useDialog needs a GlobalModalContextProvider above it");
  const page = useContext(NavigationContext);
  const [owner] = useState<DialogOwner>(() => ({ page }));

  useEffect(() => {
    owner.page = page;
    const stopListening = [page?.addListener("focus", queue.update), page?.addListener("blur", queue.update)];
    return () => {
      for (const stop of stopListening) stop?.();
    };
  }, [owner, page, queue]);
  useEffect(() => () => queue.remove((dialog) => dialog.owner === owner), [owner, queue]);

  return useMemo<Dialogs>(() => {
    const show: Dialogs["show"] = (card, { type = "centered", isStatic = false } = {}) =>
      new Promise((resolve) => {
        const answer: Parameters<typeof card>[0] = (value) => {
          resolve(value);
          // Later, so that a question that follows from the answer takes this dialog's place. Another component's
          // dialog would otherwise come between them.
          setTimeout(() => queue.remove((other) => other === dialog));
        };
        // The key keeps the second of two dialogs in a row from taking over the first one's state.
        const own = <Fragment key={++count}>{card(answer)}</Fragment>;
        const dialog = { owner, card: own, type, isStatic, cancel: () => answer() };
        queue.put(dialog);
      });
    const choose: Dialogs["choose"] = ({ body, choices, type, isStatic, ...card }) =>
      show(
        (answer) => (
          <ModalContainer
            {...card}
            description={body}
            buttons={choices.map(({ value, ...button }) => ({ ...button, callback: () => answer(value) }))}
          />
        ),
        { type, isStatic },
      );

    return {
      show,
      choose,
      ask: async ({ yes, no = t("translation:CANCEL"), isDeletion, ...question }) => {
        const red = { noBorder: true, bgColor: theme.critical_dark, titleColor: colors.white };
        const choices = [
          { label: yes, value: true, ...(isDeletion && red) },
          { label: no, value: false, altStyle: true, noBorder: true },
        ];
        return (await choose({ ...question, choices })) ?? false;
      },
      tell: async ({ ok = t("translation:OK"), ...news }) => {
        await choose({ ...news, choices: [{ label: ok, value: true }] });
      },
      close: () => queue.remove((dialog) => dialog.owner === owner),
    };
  }, [owner, queue, t, theme]);
}

import { type Ref, useCallback, useEffect, useImperativeHandle, useRef, useState } from "react";
import { Keyboard } from "react-native";
import { watchSignOut } from "@/cloud/session/signOuts";
import { showToast } from "@/platform/toasts";
import { type Failure, tellFailure } from "@/shell/tellFailure";
import { pause } from "@/timing";
import type { SheetHandle } from "@/ui";

export interface ChangeSheetHandle {
  show(): void;
  hide(): void;
}

/** What lies over the sheet's first form. */
type ChangeView = "submitting" | "error" | "codeSent" | "codeSentAgain" | "codeRecieved" | "done";

/** Time for a new mail to arrive, before its code is asked for. */
const MAIL_DELAY = 2000;

/** Where a change that may need a mailed code stands. */
export function useChangeSteps(doneTitle: string, ref?: Ref<ChangeSheetHandle>) {
  const sheet = useRef<SheetHandle>(null);
  const [view, setView] = useState<ChangeView>();
  const [failure, setFailure] = useState<Failure>({ errCode: -1 });

  /** Counts how often the sheet was opened and closed: what is awaited may find it closed, or in use for something else. */
  const visit = useRef(0);
  const endVisit = useCallback(() => {
    visit.current += 1;
  }, []);
  useEffect(() => endVisit, [endVisit]);

  const hide = () => sheet.current?.dismiss();
  useImperativeHandle(ref, () => ({
    show() {
      endVisit();
      setView(undefined);
      sheet.current?.present();
    },
    hide,
  }));

  /** Sends a filled form: `request` answers where its success leads. Whoever has closed the sheet is told all the same. */
  async function submit(request: () => Promise<ChangeView>) {
    Keyboard.dismiss();
    setView("submitting");
    const own = visit.current;
    const hasSignedOut = watchSignOut();
    try {
      const next = await request();
      if (visit.current === own) setView(next);
      else if (next === "done") showToast(doneTitle);
    } catch (reason) {
      if (visit.current !== own) return hasSignedOut() ? undefined : tellFailure(reason as Failure);
      setFailure(reason as Failure);
      setView("error");
    }
  }

  /** Has a code mailed. When that fails, the sheet returns to where it was. Whoever has closed it wants none any more. */
  async function mailCode(request: () => Promise<unknown>, next: "codeSent" | "codeRecieved") {
    setView("codeSentAgain");
    const own = visit.current;
    try {
      await request();
      if (next === "codeRecieved") await pause(MAIL_DELAY);
      if (visit.current === own) setView(next);
    } catch (reason) {
      if (visit.current !== own) return;
      tellFailure(reason as Failure);
      setView(view);
    }
  }

  return { sheet, doneTitle, view, setView, failure, hide, endVisit, submit, mailCode };
}

export type ChangeSteps = ReturnType<typeof useChangeSteps>;

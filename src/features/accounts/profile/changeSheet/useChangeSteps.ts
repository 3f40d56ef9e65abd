import { type Ref, useImperativeHandle, useRef, useState } from "react";
import { Keyboard } from "react-native";
import { type Failure, tellFailure } from "@/shell/tellFailure";
import { pause } from "@/timing";
import type { SheetHandle } from "@/ui";

export interface ChangeSheetHandle {
  show(): void;
  hide(): void;
}

/** What lies over the sheet's first form. */
export type ChangeView = "submitting" | "error" | "codeSent" | "codeSentAgain" | "codeRecieved" | "done";

/** Time for a new mail to arrive, before its code is asked for. */
const MAIL_DELAY = 2000;

/** Where a change that may need a mailed code stands. */
export function useChangeSteps(ref?: Ref<ChangeSheetHandle>) {
  const sheet = useRef<SheetHandle>(null);
  const [view, setView] = useState<ChangeView>();
  const [failure, setFailure] = useState<Failure>({ errCode: -1 });

  const hide = () => sheet.current?.dismiss();
  useImperativeHandle(ref, () => ({
    show() {
      setView(undefined);
      sheet.current?.present();
    },
    hide,
  }));

  /** Sends a filled form: `request` answers where its success leads. */
  async function submit(request: () => Promise<ChangeView>) {
    Keyboard.dismiss();
    setView("submitting");
    try {
      setView(await request());
    } catch (reason) {
      setFailure(reason as Failure);
      setView("error");
    }
  }

  /** Has a code mailed. When that fails, the sheet returns to where it was. */
  async function mailCode(request: () => Promise<unknown>, next: "codeSent" | "codeRecieved") {
    setView("codeSentAgain");
    try {
      await request();
      if (next === "codeRecieved") await pause(MAIL_DELAY);
      setView(next);
    } catch (reason) {
      tellFailure(reason as Failure);
      setView(view);
    }
  }

  return { sheet, view, setView, failure, hide, submit, mailCode };
}

export type ChangeSteps = ReturnType<typeof useChangeSteps>;

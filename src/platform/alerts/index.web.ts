import "./alert.css";
import { openDialog } from "../web/openDialog";
import type { AlertButton, ShowAlert } from "./types";

let dismissOpenAlert: (() => void) | undefined;

function makeText(tag: "h2" | "p", text: string): HTMLElement {
  const element = document.createElement(tag);
  element.textContent = text;
  return element;
}

/** Android's dialog: nothing but its buttons closes it, unless it is cancelable. */
export const showAlert: ShowAlert = (title, message, buttons, { cancelable = false, onDismiss } = {}) => {
  // The phone shows one alert at a time; a new one takes the place of the last.
  dismissOpenAlert?.();

  const dialog = document.createElement("dialog");
  dialog.className = "phone-alert";
  dialog.setAttribute("role", "alertdialog");
  dialog.setAttribute("aria-label", title || (message ?? ""));

  const close = () => {
    dismissOpenAlert = undefined;
    closeDialog();
  };
  const dismiss = () => {
    close();
    onDismiss?.();
  };
  const makeButton = ({ text, style = "default", onPress }: AlertButton) => {
    const button = document.createElement("button");
    button.type = "button";
    button.textContent = text;
    button.dataset.style = style;
    button.addEventListener("click", () => {
      close();
      onPress?.();
    });
    return button;
  };

  if (title) dialog.append(makeText("h2", title));
  if (message) dialog.append(makeText("p", message));
  const row = document.createElement("div");
  row.append(...(buttons?.length ? buttons : [{ text: "OK" }]).map(makeButton));
  dialog.append(row);

  dialog.addEventListener("click", (event) => {
    if (cancelable && event.target === dialog) dismiss();
  });
  const closeDialog = openDialog(dialog, () => {
    if (cancelable) dismiss();
  });
  dismissOpenAlert = dismiss;
  (row.lastElementChild as HTMLElement).focus();
};

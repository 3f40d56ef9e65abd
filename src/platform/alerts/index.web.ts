import "./alert.css";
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
    document.removeEventListener("keyup", onBack, true);
    dismissOpenAlert = undefined;
    dialog.close();
    dialog.remove();
  };
  const dismiss = () => {
    close();
    onDismiss?.();
  };
  // The back button arrives as this key on the document. It is the alert's as long as the alert is open.
  const onBack = (event: KeyboardEvent) => {
    if (event.key !== "Escape") return;
    event.stopImmediatePropagation();
    if (cancelable) dismiss();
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

  dialog.addEventListener("keydown", (event) => {
    // The browser would close the dialog by itself.
    if (event.key === "Escape") event.preventDefault();
  });
  dialog.addEventListener("click", (event) => {
    if (cancelable && event.target === dialog) dismiss();
  });
  document.addEventListener("keyup", onBack, true);
  dismissOpenAlert = dismiss;

  document.body.append(dialog);
  dialog.showModal();
  (row.lastElementChild as HTMLElement).focus();
};

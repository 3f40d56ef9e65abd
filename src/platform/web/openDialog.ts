/** Shows a dialog above everything else, as the phone's own lie above the app. Returns the function that closes it. */
export function openDialog(dialog: HTMLDialogElement, onBack: () => void): () => void {
  const hearBack = (event: KeyboardEvent) => {
    if (event.key !== "Escape") return;
    event.stopImmediatePropagation();
    onBack();
  };
  dialog.addEventListener("keydown", (event) => {
    // The browser would close the dialog by itself.
    if (event.key === "Escape") event.preventDefault();
  });
  // The back button arrives as this key on the document. It is the dialog's as long as the dialog is open.
  document.addEventListener("keyup", hearBack, true);
  document.body.append(dialog);
  dialog.showModal();
  return () => {
    document.removeEventListener("keyup", hearBack, true);
    dialog.close();
    dialog.remove();
  };
}

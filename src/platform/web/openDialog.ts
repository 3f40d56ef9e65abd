/** Shows a dialog above everything else, like the phone's own dialogs. Returns the function that closes it. */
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
  // The phone's back button arrives as this key, too. While the dialog is open, nothing else may hear it.
  document.addEventListener("keyup", hearBack, true);
  document.body.append(dialog);
  dialog.showModal();
  return () => {
    document.removeEventListener("keyup", hearBack, true);
    dialog.close();
    dialog.remove();
  };
}

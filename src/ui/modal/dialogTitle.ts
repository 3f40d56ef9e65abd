/** The `id` of the heading that names the open dialog. */
export const DIALOG_TITLE = "dialog-title";

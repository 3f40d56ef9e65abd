/** The properties of the text that names the open dialog. Screen readers of phones begin with it. */
export const dialogTitle = { id: "dialog-title", accessible: true };

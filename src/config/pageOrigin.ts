/** Address of the page that the app runs in; a phone has none. */
export const pageOrigin: string | undefined = undefined;

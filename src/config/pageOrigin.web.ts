export const pageOrigin: string | undefined = globalThis.location?.origin;

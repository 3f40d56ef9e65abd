import type { LoudSpeaker } from "./types";

/** Browsers play where their user chose; `CallPicture` lowers the voice instead. */
export const loudSpeaker: LoudSpeaker = { open: () => undefined, close: () => undefined };

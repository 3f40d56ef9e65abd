import { assistanceKind, doorCallKind, gateFaultKind, type PushKindHandler } from "@/features/alerts";

/** Kinds of alerts by the channel that their messages name. Messages of any other channel are shown as they come. */
export const pushKinds: Record<string, PushKindHandler> = {
  fullscreen: doorCallKind,
  motor: gateFaultKind,
  sav: assistanceKind,
  vdp: doorCallKind,
  vdp_timeout: doorCallKind,
};

import type { TextTable } from "../types";

export const doorCallsTexts_en = {
  ANSWER: "Answer",
  HANG_UP: "Hang up",
  LOOK: "See who is there",
  CHANGE_SHAPE: "Change the picture’s shape",
  SNAPSHOT: "Take a picture",
  TALK: "Hold to talk",
  RECORD: "Hold to film",
  LOUDSPEAKER: "Loudspeaker",
  SHOW_MY_PICTURE: "Show my picture",
  HIDE_MY_PICTURE: "Hide my picture",
  COPY_DEBUG_DATA: "Copy the call’s data",
  OPEN_GATE: "Open the gate",
  OPEN_DOOR: "Open the door",
  NOT_REACHED: "The door can’t be reached.",
  CONNECTION_LOST: "The connection to the door was lost.",
  CALL_REFUSED: "The door didn’t take the call.",
  CALL_ENDED: "The call has ended.",
  CALL_AGAIN: "Call again",
  NO_MICROPHONE: "Your phone’s microphone can’t be used: you see and hear the door, but nobody hears you.",
  NO_CAMERA: "Your phone’s camera can’t be used: the visitor hears you, but doesn’t see you.",
} satisfies TextTable;

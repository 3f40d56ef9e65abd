/*
 * Builds the controls for calls and for captures. One shared table holds the icons that both need;
 * it is exported as it stands for the captures, and the call bar's table adds a loudspeaker to it.
 * An icon changed in the shared table therefore changes in both places, and one meant for calls
 * alone belongs in the second table.
 */
import * as signs from "../drawings/signs";
import { icon, layered } from "../kit/document";
import { iconTable } from "../kit/iconTable";
import { arcLine, area, disc, frame, line, ring } from "../kit/ink";
import { move } from "../kit/shape";

// Some of these icons have thinner lines than the others: they are shown small, inside round buttons.
const FINE = 2;

const shared = iconTable({
  // The parts are centred on 24: the body spans 21 to 27 and the cradle beneath it 18 to 30.
  // Moving one part means moving the others.
  microphone: () =>
    icon(
      frame(21, 14, 6, 12, 3, FINE),
      line("M18 22V23.5A6 6 0 0 0 30 23.5V22M24 29.5V34M20.5 34H27.5", 0, FINE),
    ),
  camera: () =>
    icon(
      line(
        "M15.5 20H17.5L19.3 17.6A1.6 1.6 0 0 1 20.6 17H25.4A1.6 1.6 0 0 1 26.7 17.6L28.5 20H32.5A2.5 2.5 0 0 1 35 22.5V32.5A2.5 2.5 0 0 1 32.5 35H15.5A2.5 2.5 0 0 1 13 32.5V22.5A2.5 2.5 0 0 1 15.5 20Z",
        0,
        FINE,
      ),
      ring(23.5, 27.3, 4, FINE),
      disc(31.2, 23.7, 1.2),
    ),
  // The lens is an open line whose ends, at x = 29, sit just beyond the body, which ends at 13 +
  // 15.5 = 28.5.
  videocam: () =>
    icon(
      frame(13, 22.5, 15.5, 11.5, 2.5, FINE),
      line("M29 27L35 24V32.5L29 29.5", 0.5, FINE),
      disc(17.3, 17.3, 3.3),
      disc(25, 17.3, 3.3),
      disc(18, 28.2, 2),
    ),
  // The eye keeps the default line width here, while big-eye passes FINE and is shifted by 0.3.
  eye: () => icon(signs.eye()),
  "big-eye": () => icon(move(signs.eye(FINE), 0.3, 0)),
  // Smaller than video-play, at 7 by 11 units against 12 by 16, and drawn with the thinner line.
  play: () => icon(signs.playTriangle(22, 19, 29, 30, FINE)),
  "archive-next": () => icon(signs.skipNext()),
  "archive-previous": () => icon(signs.skipPrevious()),
  "archive-download": () => icon(signs.downloadTray()),
  trash: () => icon(signs.trashBin()),
  "video-replay": () => icon(signs.repeatArrows()),
  "video-play": () => icon(signs.playTriangle(20.5, 16.5, 32.5, 32.5)),
  "video-pause": () => icon(signs.bars([20.5, 28.5], 15.5, 32.5)),
  "video-fullscreen": () => icon(signs.enterFullscreen()),
  "video-fullscreen-off": () => icon(signs.leaveFullscreen()),
  showLocalVideo: () => icon(signs.videoOn()),
  hideLocalVideo: () => icon(signs.videoOff()),
});

/** The captures' controls. */
export const archiveIcons = shared;

/** The call bar's controls: the same icons, and a loudspeaker that keeps its own colour and smaller box. */
export const callIcons = iconTable(shared, {
  // Both sound waves are arcs round the point 11, 12.5, so they stay parallel. The outer one
  // reaches 11 + 11.1 + 0.9 = 23 with half its line width, just inside the 24-unit box.
  loudSpeaker: () =>
    layered("0 0 24 24", [
      [
        "#292D32",
        area("M1 9.5H4.8L10.5 4V21L4.8 15.5H1Z", 1),
        arcLine(11, 12.5, 6, -50, 50, 1.8),
        arcLine(11, 12.5, 11.1, -46, 46, 1.8),
      ],
    ]),
});

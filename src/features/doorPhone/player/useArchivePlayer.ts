import { useState } from "react";
import type { ArchiveCapture } from "../captures/archive";

export type PlayerState = "playing" | "paused" | "ended";

/** What the player shows of an archive, and whether its film runs. The archive is in order, the newest first. */
export function useArchivePlayer(opened: ArchiveCapture, captures: readonly ArchiveCapture[]) {
  const [index, setIndex] = useState(() =>
    captures.findIndex(({ url, filename }) => url === opened.url && filename === opened.filename),
  );
  const [state, setState] = useState<PlayerState>("playing");
  const capture = captures[index] ?? opened;

  const stepTo = (next: number) => {
    const wanted = captures[next];
    if (!wanted) return undefined;
    return () => {
      setIndex(next);
      // A film that follows a picture plays. From film to film, a paused player stays paused.
      if (!wanted.vurl) setState("playing");
    };
  };
  return {
    capture,
    state,
    setState,
    /** `undefined` for the newest capture, as `showOlder` is for the oldest. */
    showNewer: stepTo(index - 1),
    showOlder: stepTo(index + 1),
  };
}

export type ArchivePlayer = ReturnType<typeof useArchivePlayer>;

import { useState } from "react";

/**
 * The status that a press asked for, until the device reports it. A group is shown by one of its members, which may
 * answer late: what it reports before is no answer.
 */
export function usePendingStatus(reported: unknown) {
  const [pending, setPending] = useState<string>();
  const [seen, setSeen] = useState(reported);
  if (seen !== reported) {
    setSeen(reported);
    if (pending === reported) setPending(undefined);
  }
  return [pending, setPending] as const;
}

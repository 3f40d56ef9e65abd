/** What a scheduler task or an application says of itself. */
export interface TaskDescription {
  scriptname?: string;
  scenarioId?: number | string;
  [field: string]: unknown;
}

/** Some descriptions come as records, others as JSON texts. */
export function readDescription(description: unknown): TaskDescription {
  if (typeof description !== "string") return (description as TaskDescription | null) ?? {};
  try {
    return readDescription(JSON.parse(description) ?? undefined);
  } catch {
    return {};
  }
}

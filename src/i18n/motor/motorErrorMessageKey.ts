interface AutoLearnFault {
  sliding: boolean;
  /** The phase in which the board reported the fault, when it is known. */
  phase?: number | string;
}

interface ErrorKeys {
  /** What happened. */
  message: string[];
  /** What to do about it. Some codes have an empty advice. */
  advice: string[];
}

/**
 * The keys of a gate fault's texts, the most telling first, to be handed to the translation function as they
 * are. The code may be a compound one ("61+11"). Few faults have texts of their own for auto-learn or for
 * sliding gates: a sliding gate without one takes the text of a swing gate.
 */
export function motorErrorMessageKey(code: number | string, autoLearn?: AutoLearnFault): ErrorKeys {
  const base = `motor:ERROR_${code}`;
  if (!autoLearn) return { message: [base], advice: [`${base}_ADVICE`] };

  const suffix = `_AUTOLEARN${autoLearn.phase === undefined ? "" : `_PHASE_${autoLearn.phase}`}`;
  const gates = autoLearn.sliding ? [`${base}_SLIDING`, base] : [base];
  return {
    message: gates.flatMap((gate) => [gate + suffix, gate]),
    advice: gates.flatMap((gate) => [`${gate}_ADVICE${suffix}`, `${gate}_ADVICE`]),
  };
}

import { createContext, useContext } from "react";
import { useTranslation } from "react-i18next";

/** The namespace with the texts about the product whose board is being set up. */
export type BoardWords = "motor" | "orbelle" | "thermostat" | "wirepilot";

export const BoardWordsContext = createContext<BoardWords>("motor");

/**
 * Returns a function that finds the texts of the pages that several boards share. The texts speak of a gate: another
 * product has its own text, or uses the `PLAIN_` one, which says "device".
 */
export function useBoardText(ownWords?: BoardWords) {
  const { t } = useTranslation();
  const wordsAround = useContext(BoardWordsContext);
  const words = ownWords ?? wordsAround;
  return (key: `${"motor" | "bluetooth"}:${string}`): string => {
    const name = key.slice(key.indexOf(":") + 1);
    return t(words === "motor" ? key : [`${words}:${name}`, `bluetooth:PLAIN_${name}`, key]);
  };
}

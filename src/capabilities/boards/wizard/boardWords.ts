import { createContext, useContext } from "react";
import { useTranslation } from "react-i18next";

/** The namespace with the texts about the product whose board is in hand. */
export type BoardWords = "motor" | "orbelle" | "thermostat" | "wirepilot";

export const BoardWordsContext = createContext<BoardWords>("motor");

/**
 * Gives a function that finds a text of the pages that several boards share. They were written for gates: of any other
 * product they say what its own texts say, or speak of a device.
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

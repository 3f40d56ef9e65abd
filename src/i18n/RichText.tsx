import { Children, cloneElement, isValidElement, type ReactNode } from "react";
import { useTranslation } from "react-i18next";
import { fillText, type TextValues } from "./fillText";
import { textServices } from "./textFormat";

interface Props {
  i18nKey: string;
  /** Plain texts and elements; the text names them by their place, counted from 0: "<1>our terms</1>". */
  children: ReactNode;
  values?: TextValues;
  count?: number;
}

/** "<1>words</1>" or "<1/>": the number, and the words if there are any. */
const TAG = /<(\d+)(?:\/>|>([\s\S]*?)<\/\1>)/;

/** A text whose tagged parts are rendered by its children. It stands inside a `Text`. */
export function RichText({ i18nKey, children, values, count }: Props) {
  const { t, i18n } = useTranslation();
  if (!i18n.exists(i18nKey)) return children;

  const allValues = { ...values, count };
  const services = textServices(i18n, allValues);
  const elements = Children.toArray(children);

  // Tags are read before the values come in, so a name that looks like a tag is just a name.
  const parts = t(i18nKey, { count, unfilled: true }).split(TAG);
  return parts.map((part: string | undefined, index) => {
    // Plain text, number and words follow one another.
    if (index % 3 === 1) return null;
    const words = part && fillText(part, allValues, services);
    if (index % 3 === 0) return words;
    const element = elements[Number(parts[index - 1])];
    if (!isValidElement(element)) return words;
    const key = `${i18nKey} ${index}`;
    return words === undefined ? cloneElement(element, { key }) : cloneElement(element, { key }, words);
  });
}

import { Children, cloneElement, Fragment, isValidElement, type ReactNode } from "react";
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

const TAGGED_PART = /<(\d+)>([\s\S]*?)<\/\1>/;

/** A text whose tagged parts are rendered by its children. It stands inside a `Text`. */
export function RichText({ i18nKey, children, values, count }: Props) {
  const { t, i18n } = useTranslation();
  if (!i18n.exists(i18nKey, { count })) return children;

  // Tags are read before the values come in: a name that looks like a tag is just a name.
  const text = t(i18nKey, { count, unfilled: true });
  const fill = (part: string) =>
    fillText(part, { ...values, count }, textServices(i18n, { ...values, count }));
  const elements = Children.toArray(children);

  // Splitting by two groups gives plain text, number and words in turn.
  const parts = text.split(TAGGED_PART);
  return parts.map((part, index) => {
    if (index % 3 === 0) return fill(part);
    if (index % 3 === 1) return null;
    const element = elements[Number(parts[index - 1])];
    const key = `${index}`;
    return isValidElement(element) ? (
      cloneElement(element, { key }, fill(part))
    ) : (
      <Fragment key={key}>{fill(part)}</Fragment>
    );
  });
}

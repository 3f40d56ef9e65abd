import { type ReactNode, useEffect, useEffectEvent } from "react";
import { i18n } from "@/i18n";

interface WithTranslateFormErrorsProps {
  errors: object;
  touched: object;
  setFieldTouched: (name: string) => unknown;
  children?: ReactNode;
}

/** Validates a form's touched fields again when the language changes, so that their errors are translated. */
export function WithTranslateFormErrors({
  errors,
  touched,
  setFieldTouched,
  children,
}: WithTranslateFormErrorsProps) {
  const checkAgain = useEffectEvent(() => {
    for (const name of Object.keys(errors)) {
      if (Object.hasOwn(touched, name)) setFieldTouched(name);
    }
  });

  useEffect(() => {
    i18n.on("languageChanged", checkAgain);
    return () => i18n.off("languageChanged", checkAgain);
  }, []);

  return children;
}

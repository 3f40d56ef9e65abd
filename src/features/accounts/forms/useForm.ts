import { type Ref, useEffect, useImperativeHandle, useState } from "react";
import type { AnyObjectSchema } from "yup";
import type { ToastOptions } from "@/platform/toasts/types";
import { onChangeWithRulesExternal } from "@/ui";
import { checkValues } from "./checkValues";
import { useDrafts } from "./drafts";

export interface FormHandle {
  /** Checks the form and, when it keeps its rules, submits it. Resolves when all is done. */
  submitForm(): Promise<void>;
  /** Drops the typed values that equal the `saved` ones. What the user has typed since the save stays. */
  forget(saved: object): void;
}

export interface FormProps<Values> {
  /** Lets the page submit the form, which has no button of its own. */
  ref?: Ref<FormHandle>;
  submit: (values: Values) => unknown;
}

export interface FormOptions<Values> extends FormProps<Values> {
  initialValues: Values;
  /** Checked on submission only. */
  schema?: AnyObjectSchema;
  toast?: ToastOptions;
  /** The name under which the typed values outlive a short visit to another page. */
  draft?: string;
  /** Fields that the draft leaves out, such as passwords. */
  secrets?: readonly string[];
}

const NONE: readonly string[] = [];

interface KeyPress {
  /** Phones tell it in `nativeEvent` alone. */
  key?: string;
  preventDefault(): void;
}

/** The values of a form of text fields, and the props for each of its fields. */
export function useForm<Values extends Partial<Record<keyof Values, string>>>({
  ref,
  initialValues,
  schema,
  submit,
  toast,
  draft = "",
  secrets = NONE,
}: FormOptions<Values>) {
  const drafts = useDrafts();
  const [typed, setTyped] = useState(() => (drafts.get(draft) ?? {}) as Partial<Values>);
  const values = { ...initialValues, ...typed };
  useEffect(() => {
    const kept = Object.entries(typed).filter(([name]) => !secrets.includes(name));
    if (draft) drafts.set(draft, Object.fromEntries(kept));
  }, [draft, drafts, typed, secrets]);

  useImperativeHandle(ref, () => ({
    async submitForm() {
      if (schema && !checkValues(schema, values, toast)) return;
      await submit(values);
    },
    forget(saved) {
      const isUnsaved = ([name, text]: [string, unknown]) =>
        text !== (saved as Partial<Values>)[name as keyof Values];
      setTyped((known) => Object.fromEntries(Object.entries(known).filter(isUnsaved)) as Partial<Values>);
    },
  }));

  const setValue = (name: string, text: string) => setTyped((known) => ({ ...known, [name]: text }));

  return {
    values,
    /** A field that takes no spaces. */
    field: (name: keyof Values & string) => {
      const change = onChangeWithRulesExternal(name, "noSpace")(values, setValue);
      return {
        name,
        value: values[name] ?? "",
        onChangeText: change,
        // A browser's e-mail field hides a last space from the app until more is typed behind it. On phones the text holds
        // it, while `values` may lack the last letters.
        onKeyPress: (event: KeyPress) => {
          if (event.key !== " ") return;
          event.preventDefault();
          change(`${values[name] ?? ""} `);
        },
      };
    },
    /** A field that also takes spaces. */
    freeField: (name: keyof Values & string) => ({
      name,
      value: values[name] ?? "",
      onChangeText: (text: string) => setValue(name, text),
    }),
  };
}

import { type Ref, useImperativeHandle, useState } from "react";
import type { AnyObjectSchema } from "yup";
import type { ToastOptions } from "@/platform/toasts/types";
import { onChangeWithRulesExternal } from "@/ui";
import { checkValues } from "./checkValues";

export interface FormHandle {
  /** Checks the form and, when it keeps its rules, submits it. Resolves when all is done. */
  submitForm(): Promise<void>;
  /** Back to the form's initial values. */
  resetForm(): void;
}

export interface FormProps<Values> {
  /** How the form's holder submits it: a form has no button of its own. */
  ref?: Ref<FormHandle>;
  submit: (values: Values) => unknown;
}

export interface FormOptions<Values> extends FormProps<Values> {
  initialValues: Values;
  /** Checked on submission only. */
  schema?: AnyObjectSchema;
  toast?: ToastOptions;
}

/** The values of a form of text fields, and the props by which a field takes part in it. */
export function useForm<Values extends Partial<Record<keyof Values, string>>>({
  ref,
  initialValues,
  schema,
  submit,
  toast,
}: FormOptions<Values>) {
  const [values, setValues] = useState(initialValues);

  useImperativeHandle(ref, () => ({
    async submitForm() {
      if (schema && !checkValues(schema, values, toast)) return;
      await submit(values);
    },
    resetForm: () => setValues(initialValues),
  }));

  const setValue = (name: string, text: string) => setValues((known) => ({ ...known, [name]: text }));

  return {
    values,
    /** A field that takes no spaces. */
    field: (name: keyof Values & string) => ({
      name,
      value: values[name] ?? "",
      onChangeText: onChangeWithRulesExternal(name, "noSpace")(values, setValue),
    }),
    /** A field that keeps what is typed. */
    freeField: (name: keyof Values & string) => ({
      name,
      value: values[name] ?? "",
      onChangeText: (text: string) => setValue(name, text),
    }),
  };
}

import type { ComponentProps, RefObject } from "react";
import { BusyButton } from "./BusyButton";
import type { FormHandle } from "./useForm";

interface SubmitButtonProps extends Omit<ComponentProps<typeof BusyButton>, "work"> {
  form: RefObject<FormHandle | null>;
}

/** Submits a form, as a rule once at a time: a second mailed-code sign-in would find its code used up and report a failure. */
export function SubmitButton({ form, ...props }: SubmitButtonProps) {
  return <BusyButton {...props} work={() => form.current?.submitForm()} />;
}

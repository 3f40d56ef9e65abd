import type { ComponentProps, RefObject } from "react";
import { BusyButton } from "./BusyButton";
import type { FormHandle } from "./useForm";

interface SubmitButtonProps extends Omit<ComponentProps<typeof BusyButton>, "work"> {
  form: RefObject<FormHandle | null>;
}

/** Submits a form, by default once at a time: a second sign-in with the same mailed code would report a failure. */
export function SubmitButton({ form, ...props }: SubmitButtonProps) {
  return <BusyButton {...props} work={() => form.current?.submitForm()} />;
}

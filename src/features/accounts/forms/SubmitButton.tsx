import { type RefObject, useRef, useState } from "react";
import { ActivityIndicator } from "react-native";
import { Button, type ButtonProps } from "@/ui";
import type { FormHandle } from "./useForm";

interface SubmitButtonProps extends Omit<ButtonProps, "onPress" | "icon" | "id"> {
  form: RefObject<FormHandle | null>;
}

/** Submits a form once at a time: a second mailed-code sign-in would find its code used up and report a failure. */
export function SubmitButton({ form, ...props }: SubmitButtonProps) {
  const [isSubmitting, setSubmitting] = useState(false);
  const isBusy = useRef(false);

  const submit = async () => {
    if (isBusy.current) return;
    isBusy.current = true;
    setSubmitting(true);
    try {
      await form.current?.submitForm();
    } finally {
      isBusy.current = false;
      setSubmitting(false);
    }
  };

  return (
    <Button
      {...props}
      onPress={submit}
      icon={isSubmitting && <ActivityIndicator size="small" color={props.titleColor ?? "black"} />}
    />
  );
}

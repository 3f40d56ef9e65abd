import { type AnyObjectSchema, ValidationError } from "yup";
import { showToast } from "@/platform/toasts";
import type { ToastOptions } from "@/platform/toasts/types";

/** The messages of every broken rule, in the order of fields and rules. */
export function brokenRules(schema: AnyObjectSchema, values: object): string[] {
  try {
    schema.validateSync(values, { abortEarly: false });
    return [];
  } catch (error) {
    if (error instanceof ValidationError) return error.errors;
    throw error;
  }
}

/** Returns whether the values keep every rule. One toast names all broken ones. */
export function checkValues(schema: AnyObjectSchema, values: object, toast?: ToastOptions): boolean {
  const messages = brokenRules(schema, values);
  if (messages.length === 0) return true;
  showToast(`\n${messages.join("\n")}\n`, toast);
  return false;
}

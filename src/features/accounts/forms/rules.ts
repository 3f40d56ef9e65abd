import { ref, string } from "yup";
import { i18n } from "@/i18n";

/** A rule's message is looked up when the rule breaks: the language may have changed since the module was read. */
export const message = (key: string) => (limits: object) => i18n.t(key, { ...limits });

export const emailAddress = string()
  .matches(/^\S*$/, message("EMAIL_NO_WHITESPACE"))
  .email(message("LOGIN_INPUT_IS_EMAIL"))
  .required(message("EMAIL_INPUT_MANDATORY_FIELD"));

export const mailedCode = string().required(message("CODE_INPUT_MANDATORY_FIELD"));

export const newPassword = string()
  .min(6, message("PASSWORD_TOO_SHORT"))
  .required(message("PASSWORD_INPUT_MANDATORY_FIELD"));

export const newPasswordUpTo50 = newPassword.max(50, message("field_too_big"));

/** For a field that repeats another one, such as a new password. */
export const sameAs = (field: string, key: string) => string().oneOf([ref(field)], message(key));

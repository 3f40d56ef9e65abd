import { i18n } from "@/i18n";
import type { Dialogs } from "@/ui";

/** Looked up before `textsByCode`, because the cloud's message explains more than its status code. */
const textsByMessage: Record<string, string> = {
  too_much_mobiles: "TOO_MUCH_MOBILES",
  web_error_forbidden: "LOGIN_ERROR_LOGIN_PASSWORD",
  sign_in_expired: "SIGN_IN_EXPIRED",
  invalid_password: "account:INVALID_PASSWORD",
  invalid_code: "USER_CODE_ERROR_TITLE",
};

const textsByCode: Record<number, string> = {
  500: "LOGIN_ERROR_SERVER",
  504: "SERVER_TIME_OUT",
  403: "FORBIDDEN",
  404: "URL NOT FOUND",
  401: "LOGIN_ERROR_LOGIN_PASSWORD",
  [-1]: "UNKNOWN ERROR",
};

interface Refusal {
  errCode?: number;
  errMsg?: string;
}

export function textsOfRefusal({ errCode, errMsg = "" }: Refusal) {
  const key = textsByMessage[errMsg] ?? textsByCode[errCode ?? 0] ?? "UNEXPECTED_ERROR";
  return { title: i18n.t("LOGIN_ERROR_TITLE").toUpperCase(), body: i18n.t(key) };
}

export const tellRefusal = (dialog: Dialogs, refusal: Refusal) => dialog.tell(textsOfRefusal(refusal));

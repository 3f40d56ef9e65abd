import { AppConfig } from "@/config/AppConfig";
import { http } from "./http";

/** Static files lie on the default server, whichever server a tester has chosen. */
export const getStaticFile = <T>(path: string) => http.get<T>(`${AppConfig.SERVER_URL}/download/${path}`);

export const getExternalFile = <T>(address: string) => http.get<T>(address);

/** Sent without the session: the default server knows the phone by its own id. */
export async function setPushToken(token: string, UDID: string) {
  const fields = new URLSearchParams({ token, UDID, a: "setPushToken" });
  await fetch(`${AppConfig.SERVER_URL}/m?a=setPushToken`, {
    method: "POST",
    headers: { "Content-Type": "application/x-www-form-urlencoded" },
    body: fields.toString(),
  }).catch(() => undefined);
}

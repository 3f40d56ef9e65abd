import type { Mail } from "./types";

export function mailAddress({ to, subject, body }: Mail): string {
  const fields = Object.entries({ subject, body }).flatMap(([name, text]) =>
    text === undefined ? [] : [`${name}=${encodeURIComponent(text)}`],
  );
  return `mailto:${to}${fields.length ? `?${fields.join("&")}` : ""}`;
}

export function encoded(value: string): string {
  return `@${Buffer.from(value).toString("base64")}`;
}

/** Returns the text as it is if nothing in it could break the frame, otherwise in Base64. */
export function plainOrEncoded(value: string): string {
  return /^[\w./+-]+$/.test(value) ? value : encoded(value);
}

/** Returns the token with which a phone signs in on the channel, or `undefined` for any other frame. */
export function readLogin(text: string): string | undefined {
  const login = /^p1 \d+ _web \/ login @([\w+/=]*)$/.exec(text.trim());
  return login ? Buffer.from(login[1] ?? "", "base64").toString() : undefined;
}

export function encoded(value: string): string {
  return `@${Buffer.from(value).toString("base64")}`;
}

/** Plain where nothing in the text could break the line, Base64 otherwise. */
export function plainOrEncoded(value: string): string {
  return /^[\w./+-]+$/.test(value) ? value : encoded(value);
}

/** Returns the token with which a phone signs in on the channel, or `undefined` for any other frame. */
export function readLogin(text: string): string | undefined {
  const login = /^p1 \d+ _web \/ login @([\w+/=]*)$/.exec(text.trim());
  return login ? Buffer.from(login[1] ?? "", "base64").toString() : undefined;
}

/*
 * Builds the HTML of the payment pages. page and button insert their arguments as they are, so
 * callers pass names through harmless first.
 */
import { WebAnswer } from "../http/webAnswer";

const style = `
  body { font: 16px/1.5 system-ui, sans-serif; margin: 0 auto; padding: 24px; max-width: 480px; color: #222 }
  h1 { font-size: 22px } section { border-top: 1px solid #ddd; padding: 16px 0 }
  button { font: inherit; width: 100%; min-height: 44px; margin-top: 12px; border-radius: 8px; border: 1px solid #556 }
  button.main { background: #335; color: white } a { color: #335; display: block; padding: 12px 0 }`;

/**
 * One pass replaces each sign by its numeric character reference, so the ampersands that this adds
 * are not replaced again.
 */
export const harmless = (text: string) => text.replace(/[&<>"]/g, (sign) => `&#${sign.charCodeAt(0)};`);

export const page = (title: string, body: string) =>
  WebAnswer.page(`<!doctype html><html lang="en"><head><meta charset="utf-8">
<meta name="viewport" content="width=device-width"><title>${title}</title><style>${style}</style></head>
<body><h1>${title}</h1>${body}</body></html>`);

/**
 * A form rather than a link, because the routes behind the buttons answer POST.
 */
export const button = (label: string, action: string, look = "") =>
  `<form method="post" action="${action}"><button class="${look}">${label}</button></form>`;

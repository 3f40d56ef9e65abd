import { SvgDrawing } from "@/icons";

const mark = (content: string) =>
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 24 24">${content}</svg>`;

const google = mark(
  '<path fill="#4285F4" d="M22.56 12.25c0-.78-.07-1.53-.2-2.25H12v4.26h5.92a5.06 5.06 0 0 1-2.2 3.32v2.76h3.56c2.08-1.92 3.28-4.74 3.28-8.09z"/>' +
    '<path fill="#34A853" d="M12 23c2.97 0 5.46-.98 7.28-2.66l-3.57-2.77c-.98.66-2.23 1.06-3.71 1.06-2.86 0-5.29-1.93-6.16-4.53H2.18v2.84A11 11 0 0 0 12 23z"/>' +
    '<path fill="#FBBC05" d="M5.84 14.1a6.6 6.6 0 0 1 0-4.2V7.06H2.18a11 11 0 0 0 0 9.88z"/>' +
    '<path fill="#EA4335" d="M12 5.38c1.62 0 3.06.56 4.21 1.64l3.15-3.15A11 11 0 0 0 2.18 7.06L5.84 9.9C6.71 7.3 9.14 5.38 12 5.38z"/>',
);

const apple = mark(
  '<path d="M12.15 6.9c-.95 0-2.41-1.08-3.96-1.04a5.88 5.88 0 0 0-4.96 3.01c-2.12 3.68-.55 9.1 1.52 12.09 1.01 1.45 2.2 3.09 3.79 3.04 1.52-.07 2.09-.99 3.93-.99s2.35.99 3.96.95c1.64-.03 2.68-1.48 3.68-2.95a12 12 0 0 0 1.66-3.42 5.3 5.3 0 0 1-3.22-4.85 5.46 5.46 0 0 1 2.6-4.56 5.6 5.6 0 0 0-4.39-2.38c-2-.15-3.68 1.1-4.61 1.1zM15.53 3.83A5.4 5.4 0 0 0 16.78 0a5.5 5.5 0 0 0-3.53 1.82 5.16 5.16 0 0 0-1.28 3.71 4.54 4.54 0 0 0 3.56-1.7z"/>',
);

const envelope = mark(
  '<path fill="none" stroke="#FFAA0B" stroke-width="2.4" stroke-linejoin="round" stroke-linecap="round" d="M4.5 4.5h15a2.5 2.5 0 0 1 2.5 2.5v10a2.5 2.5 0 0 1-2.5 2.5h-15A2.5 2.5 0 0 1 2 17V7a2.5 2.5 0 0 1 2.5-2.5zM6 9l6 4.5L18 9"/>',
);

export const GoogleMark = () => <SvgDrawing document={google} width="100%" height="100%" />;
export const AppleMark = () => <SvgDrawing document={apple} width="100%" height="100%" />;
export const MailMark = () => <SvgDrawing document={envelope} width="100%" height="100%" />;

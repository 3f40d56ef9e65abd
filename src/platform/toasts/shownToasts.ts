import type { ShowToast, ToastOptions } from "./types";

export interface ShownToast extends ToastOptions {
  id: number;
  text: string;
}

const SHORT = 2000;

let shown: readonly ShownToast[] = [];
let lastId = 0;
const listeners = new Set<() => void>();

function change(next: readonly ShownToast[]) {
  shown = next;
  for (const listener of listeners) listener();
}

export const shownToasts = {
  get: () => shown,
  subscribe(listener: () => void) {
    listeners.add(listener);
    return () => {
      listeners.delete(listener);
    };
  },
};

export const showToast: ShowToast = (text, options = {}) => {
  lastId += 1;
  const toast: ShownToast = { ...options, id: lastId, text };
  const hide = () => {
    if (!shown.includes(toast)) return;
    clearTimeout(timer);
    change(shown.filter((other) => other !== toast));
    options.onHidden?.();
  };
  const timer = setTimeout(hide, options.duration ?? SHORT);
  change([...shown, toast]);
  return hide;
};

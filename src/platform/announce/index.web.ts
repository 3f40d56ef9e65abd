/** Browsers know these roles. On iPhones, they would say an alert twice that is a live region, too. */
export const liveRegions: Record<string, undefined> = {};

export function useAnnounced(_text: string, _before?: string) {}

/** How long a typed name is. One of blanks alone is none: nobody would see it. */
export const lengthOfName = (name: string) => (name.trim() ? name.length : 0);

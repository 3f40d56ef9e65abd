/** The length of a typed name. A name of nothing but blanks counts as empty, because nobody would see it. */
export const lengthOfName = (name: string) => (name.trim() ? name.length : 0);

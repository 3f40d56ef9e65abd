export interface FullName {
  firstname: string;
  lastname: string;
}

/**
 * Accounts know one name only: its first word is the first name, a single word the last one. The blank between them stays
 * where one is missing.
 */
export function splitFullName(userName: string): FullName {
  const [first = "", ...others] = userName.split(" ");
  if (!others.length) return { firstname: "", lastname: first };
  return { firstname: first, lastname: others.join(" ").trim() };
}

export const joinFullName = ({ firstname, lastname }: FullName) => `${firstname} ${lastname}`;

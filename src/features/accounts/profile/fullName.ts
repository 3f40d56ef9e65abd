export interface FullName {
  firstname: string;
  lastname: string;
}

/**
 * Accounts have only one name: its first word is the first name, but a single word is the last name. The blank between
 * the two stays even if one of them is missing.
 */
export function splitFullName(userName: string): FullName {
  const [first = "", ...others] = userName.split(" ");
  if (!others.length) return { firstname: "", lastname: first };
  return { firstname: first, lastname: others.join(" ").trim() };
}

export const joinFullName = ({ firstname, lastname }: FullName) => `${firstname} ${lastname}`;

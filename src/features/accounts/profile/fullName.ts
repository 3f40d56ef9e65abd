export interface FullName {
  firstname: string;
  lastname: string;
}

/** Accounts have only one name: its first word is the first name, but a single word is the last name. */
export function splitFullName(userName: string): FullName {
  const [first = "", ...others] = userName.split(" ");
  if (!others.length) return { firstname: "", lastname: first };
  return { firstname: first, lastname: others.join(" ").trim() };
}

/** Keeps the blank if the last name is missing: the first name would otherwise be read as the last name. */
export const joinFullName = ({ firstname, lastname }: FullName) => `${firstname} ${lastname}`;

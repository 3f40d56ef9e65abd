export interface FullName {
  firstname: string;
  lastname: string;
}

/** Accounts know one name only: its first word is the first name. It opens with a blank where there is none. */
export function splitFullName(userName: string): FullName {
  const [firstname = "", ...others] = userName.split(" ");
  return { firstname, lastname: others.join(" ").trim() };
}

export const joinFullName = ({ firstname, lastname }: FullName) => `${firstname} ${lastname}`;

import { tellFailure } from "./tellFailure";
import { useUser } from "./UserContext";

/** Withdraws the customer service's access to the account. It stays open, and the user is told, when that fails. */
export function useStopAssistance() {
  const { assAccess } = useUser();
  return async () => {
    if (!(await assAccess(false))) tellFailure();
  };
}

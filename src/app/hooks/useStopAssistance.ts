import { useUser } from "../contexts/UserContext";
import { tellFailure } from "../tellFailure";

/** Withdraws the customer service's access to the account. It stays open, and the user is told, when that fails. */
export function useStopAssistance() {
  const { assAccess } = useUser();
  return async () => {
    if (!(await assAccess(false))) tellFailure();
  };
}

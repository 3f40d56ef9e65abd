import { tellFailure } from "./tellFailure";
import { useUser } from "./UserContext";

/** Withdraws the customer service's access to the account. If that fails, the access stays, and the user is told. */
export function useStopAssistance() {
  const { assAccess } = useUser();
  return async () => {
    if (!(await assAccess(false))) tellFailure();
  };
}

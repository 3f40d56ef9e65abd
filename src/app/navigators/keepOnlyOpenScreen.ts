import type { NavigationAction, NavigationState, Router } from "@react-navigation/native";

/**
 * For the root stack's `UNSTABLE_router`: forgets all screens but the open one. The back button would otherwise lead
 * from the home to the sign-in screens, and after a sign-out to the home of the account that was left.
 */
export function keepOnlyOpenScreen<State extends NavigationState, Action extends NavigationAction>(
  router: Router<State, Action>,
): Partial<Router<State, Action>> {
  return {
    getStateForAction(state, action, options) {
      const next = router.getStateForAction(state, action, options);
      return next && ({ ...next, index: 0, routes: next.routes.slice(-1) } as typeof next);
    },
  };
}

import type { NavigationAction, NavigationState, Router } from "@react-navigation/native";

/**
 * For the root stack's `UNSTABLE_router`: whoever signs in or out leaves nothing behind. The back button of the home
 * can't lead to the sign-in screens, and no home of another account lies below them.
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

import type { NavigationAction, NavigationState, Router } from "@react-navigation/native";

/**
 * For a stack's `UNSTABLE_router`: whoever navigates to a screen that the stack already holds returns to it, and
 * leaves what lies above. Without it each visit would pile another copy upon the last.
 */
export function returnToOpenScreen<State extends NavigationState, Action extends NavigationAction>(
  router: Router<State, Action>,
): Partial<Router<State, Action>> {
  return {
    getStateForAction(state, action, options) {
      const returning =
        action.type === "NAVIGATE" ? { ...action, payload: { ...action.payload, pop: true } } : action;
      return router.getStateForAction(state, returning, options);
    },
  };
}

import type { NavigationAction, NavigationState, Router } from "@react-navigation/native";

/**
 * For a stack's `UNSTABLE_router`: navigating to a screen that the stack already holds returns to it, and removes the
 * screens above it. Without this, each visit would add another copy of the screen.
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

import { type RouteProp, useNavigation, useRoute } from "@react-navigation/native";
import type { StackNavigationProp } from "@react-navigation/stack";
import { useCallback } from "react";
import type { RouteName, Routes, RouteTaking } from "./routes";

/** A screen names its route; one that serves the routes of several folders names the params that it reads. */
type ParamsOf<Step> = Step extends RouteName ? NonNullable<Routes[Step]> : Step;

/**
 * The params of one step of a wizard, all of them optional, and the way to the other steps: `navigate` to those that it
 * knows, `goTo` the one that its params name.
 */
export function useStep<Step extends RouteName | object = object>() {
  const navigation = useNavigation<StackNavigationProp<Routes>>();
  const { params } = useRoute<RouteProp<{ step: Partial<ParamsOf<Step>> | undefined }, "step">>();
  const goTo = useCallback(
    <Handed extends object | undefined = undefined>(next: RouteTaking<Handed>, ...handed: [Handed?]) =>
      // The type of `next` says that it takes them; the library asks for one name.
      (navigation.navigate as (name: RouteName, ...params: [object?]) => void)(next, ...handed),
    [navigation],
  );
  return { navigation, params: params ?? ({} as Partial<ParamsOf<Step>>), goTo };
}

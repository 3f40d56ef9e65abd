import { type RouteProp, useNavigation, useRoute } from "@react-navigation/native";
import type { StackNavigationProp } from "@react-navigation/stack";
import { useCallback } from "react";
import type { RouteName, Routes, RouteTaking } from "./routes";

/** `Step` is the screen's route. A screen that serves the routes of several folders names its params' type instead. */
type ParamsOf<Step> = Step extends RouteName ? NonNullable<Routes[Step]> : Step;

/**
 * Returns the params of one step of a wizard, all of them optional, and two ways to other steps: `navigation` opens
 * steps that the screen itself names, `goTo` opens a step that its params name.
 */
export function useStep<Step extends RouteName | object = object>() {
  const navigation = useNavigation<StackNavigationProp<Routes>>();
  const { params } = useRoute<RouteProp<{ step: Partial<ParamsOf<Step>> | undefined }, "step">>();
  const goTo = useCallback(
    <Handed extends object | undefined = undefined>(next: RouteTaking<Handed>, ...handed: [Handed?]) =>
      // The type of `next` proves that it takes these params. The library's types only accept one certain route.
      (navigation.navigate as (name: RouteName, ...params: [object?]) => void)(next, ...handed),
    [navigation],
  );
  return { navigation, params: params ?? ({} as Partial<ParamsOf<Step>>), goTo };
}

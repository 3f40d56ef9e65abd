import {
  type NavigationProp,
  type ParamListBase,
  type RouteProp,
  useNavigation,
  useRoute,
} from "@react-navigation/native";

/** The params of one step of a wizard, all of them optional, and the way to the other steps. */
export function useStep<Params extends object>() {
  const navigation = useNavigation<NavigationProp<ParamListBase>>();
  const { params } = useRoute<RouteProp<{ step: Partial<Params> | undefined }, "step">>();
  return { navigation, params: params ?? ({} as Partial<Params>) };
}

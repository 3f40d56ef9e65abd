import {
  type NavigationProp,
  type ParamListBase,
  type RouteProp,
  useNavigation,
  useRoute,
} from "@react-navigation/native";

/** The params of one step of the installation, and the way to the others. */
export function useStep<Params extends object>() {
  const navigation = useNavigation<NavigationProp<ParamListBase>>();
  const { params } = useRoute<RouteProp<{ step: Partial<Params> | undefined }, "step">>();
  return { navigation, params: params ?? ({} as Partial<Params>) };
}

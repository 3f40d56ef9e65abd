import type { NavigationProp, ParamListBase, RouteProp } from "@react-navigation/native";

/** The address travels from page to page; nothing else is kept. */
export interface LostPasswordParams {
  login?: string;
}

export interface LostPasswordPageProps {
  navigation: NavigationProp<ParamListBase>;
  route: RouteProp<Record<string, LostPasswordParams | undefined>>;
}

export function backToLogin({ navigate }: NavigationProp<ParamListBase>) {
  navigate("Auth", { screen: "Login" });
}

export { ProfileScreen } from "./ProfileScreen";
export { UpdatePasswordScreen } from "./password/UpdatePasswordScreen";
export { ScreenContainer } from "./ScreenContainer";

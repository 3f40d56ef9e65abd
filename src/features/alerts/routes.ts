export {};

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      Notifications: { header?: "back" } | undefined;
    }
  }
}

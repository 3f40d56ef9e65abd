import notifee, { AuthorizationStatus } from "react-native-notify-kit";

/** Older versions of Android ask no question for them, and let the user switch them off all the same. */
export async function areNotificationsAllowed(): Promise<boolean> {
  const { authorizationStatus } = await notifee.getNotificationSettings();
  return authorizationStatus >= AuthorizationStatus.AUTHORIZED;
}

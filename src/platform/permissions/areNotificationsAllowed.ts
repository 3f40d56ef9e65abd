import notifee, { AuthorizationStatus } from "react-native-notify-kit";

/** Older versions of Android ask no question for notifications, but the user can still switch them off. */
export async function areNotificationsAllowed(): Promise<boolean> {
  const { authorizationStatus } = await notifee.getNotificationSettings();
  return authorizationStatus >= AuthorizationStatus.AUTHORIZED;
}

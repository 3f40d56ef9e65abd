import type { NavigationContainerRef, ParamListBase } from "@react-navigation/native";
import { useCallback } from "react";
import { StyleSheet, View } from "react-native";
import { deleteNotificationPush } from "@/store/actions";
import { useAppDispatch, useAppSelector } from "@/store/hooks";
import { AlertCard } from "./AlertCard";

export interface ForegroundNotificationsProps {
  getNavigation: () => NavigationContainerRef<ParamListBase> | null;
}

/** The alerts that arrive while the app is open, above every screen. */
export function ForegroundNotifications(_props: ForegroundNotificationsProps) {
  const dispatch = useAppDispatch();
  const list = useAppSelector((state) => state.notificationPush.list);
  const remove = useCallback(
    (timestamp: number) => {
      dispatch(deleteNotificationPush(timestamp));
    },
    [dispatch],
  );

  return (
    <View style={styles.overlay}>
      <View style={styles.cards}>
        {list.map(({ message, timestamp }) => (
          <AlertCard key={timestamp} message={message} timestamp={timestamp} onLeftOpen={remove} />
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  // Touches beside the cards belong to the screens below.
  overlay: { ...StyleSheet.absoluteFill, pointerEvents: "box-none", justifyContent: "flex-end" },
  cards: { marginBottom: 10, pointerEvents: "box-none" },
});

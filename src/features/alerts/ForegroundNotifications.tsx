import { useCallback, useEffect, useRef } from "react";
import { StyleSheet, View } from "react-native";
import type { CallPayload } from "@/features/doorCalls";
import { notifications } from "@/platform/notifications";
import { deleteNotificationPush } from "@/store/actions";
import { useAppDispatch, useAppSelector } from "@/store/hooks";
import { VdpNotification } from "./banner/VdpNotification";
import { ListItem } from "./ListItem";
import { SavModal } from "./SavModal";

/** The alerts that arrive while the app is open, above every screen. They belong to the user who is signed in. */
export function ForegroundNotifications() {
  const dispatch = useAppDispatch();
  const isSignedIn = useAppSelector((state) => state.user.loggedIn);
  const areDevicesLoaded = useAppSelector((state) => state.objects.loaded.length > 0);
  const { list, vdp, sav } = useAppSelector((state) => state.notificationPush);
  const remove = useCallback(
    (timestamp: number) => {
      dispatch(deleteNotificationPush(timestamp));
    },
    [dispatch],
  );

  const wasSignedIn = useRef(isSignedIn);
  useEffect(() => {
    if (wasSignedIn.current && !isSignedIn) notifications.cancelAll().catch(() => undefined);
    wasSignedIn.current = isSignedIn;
  }, [isSignedIn]);

  if (!isSignedIn) return null;
  return (
    <View style={[styles.overlay, vdp && styles.ringing]}>
      {vdp && areDevicesLoaded && (
        <VdpNotification message={vdp.message as CallPayload} timestamp={vdp.timestamp} />
      )}
      {sav && <SavModal notification={sav} />}
      <View style={styles.cards}>
        {list.map(({ message, timestamp }) => (
          <ListItem key={timestamp} message={message} timestamp={timestamp} onLeftOpen={remove} />
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  // Touches beside the cards belong to the screens below.
  overlay: { ...StyleSheet.absoluteFill, pointerEvents: "box-none", justifyContent: "flex-end" },
  // Who rings comes before any dialog that is open.
  ringing: { zIndex: 1 },
  // Many cards leave the head of the screen free, where the buttons of a ring are.
  cards: {
    maxHeight: "70%",
    justifyContent: "flex-end",
    overflow: "hidden",
    paddingBottom: 10,
    pointerEvents: "box-none",
  },
});

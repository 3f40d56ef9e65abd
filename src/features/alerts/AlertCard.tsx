import { useEffect, useState } from "react";
import { useTranslation } from "react-i18next";
import { StyleSheet, View } from "react-native";
import Swipeable from "react-native-gesture-handler/ReanimatedSwipeable";
import { AnimationPlayer, notificationHintAnimation } from "@/animations";
import type { PushPayload } from "@/store/state";
import { Text } from "@/theme";
import type { NotificationPA } from "./payload";

const HINT_DELAY = 8000;

interface AlertCardProps {
  message: PushPayload;
  timestamp: number;
  /** The card was swiped away. */
  onLeftOpen: (timestamp: number) => void;
}

interface CardPayload extends NotificationPA {
  notification_datas?: { title?: string };
}

function textsOf({ title, body, notification, notification_datas }: CardPayload) {
  return {
    title: title || notification?.title || notification_datas?.title || "err title not found",
    body: body || notification?.body || "err body not found",
  };
}

export function AlertCard({ message, timestamp, onLeftOpen }: AlertCardProps) {
  const { t } = useTranslation();
  const [hasHint, setHasHint] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setHasHint(true), HINT_DELAY);
    return () => clearTimeout(timer);
  }, []);

  const payload = (message.data ?? message) as CardPayload;
  const isMotorError = payload.channelId === "motor";
  const { title, body } = isMotorError
    ? { title: "Erreur Motorisation", body: t(`motor:ERROR_${payload.errorId}`) }
    : textsOf(payload);
  const textStyle = isMotorError ? styles.motorText : styles.text;

  return (
    <Swipeable
      renderLeftActions={() => <View style={styles.uncovered} />}
      onSwipeableOpen={() => onLeftOpen(timestamp)}
    >
      <View role="alert" style={[styles.card, isMotorError && styles.motorCard]}>
        <Text style={[textStyle, styles.title]}>{title}</Text>
        <Text style={textStyle}>{body}</Text>
        {hasHint && (
          <View style={styles.hint}>
            <AnimationPlayer source={notificationHintAnimation} />
          </View>
        )}
      </View>
    </Swipeable>
  );
}

const styles = StyleSheet.create({
  card: { margin: 5, padding: 15, paddingRight: 70, borderRadius: 8, backgroundColor: "red" },
  motorCard: { backgroundColor: "blue" },
  text: { color: "white" },
  motorText: { color: "yellow" },
  title: { fontWeight: "bold" },
  uncovered: { width: "100%" },
  hint: { position: "absolute", right: 5, top: 0, bottom: 0, width: 60, justifyContent: "center" },
});

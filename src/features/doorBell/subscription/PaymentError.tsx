import { StyleSheet } from "react-native";
import { Pressable } from "@/platform/press";
import { Button, GuidePage } from "@/ui";

interface PaymentErrorProps {
  text: string;
  onPress: () => void;
}

export function PaymentError({ text, onPress }: PaymentErrorProps) {
  return (
    <Pressable accessible={false} tabIndex={-1} onPress={onPress} style={styles.page}>
      <GuidePage picture="error" title={text} centered buttons={<Button title="OK" onPress={onPress} />} />
    </Pressable>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });

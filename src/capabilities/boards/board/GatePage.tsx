import { useNavigation } from "@react-navigation/native";
import { type ComponentProps, useEffect } from "react";
import { StyleSheet, View } from "react-native";
import { useSettled, WizardPage } from "@/ui";
import { GateTroublePage } from "./GateTroublePage";
import type { GateOrders } from "./useGateOrders";

interface GatePageProps extends ComponentProps<typeof WizardPage> {
  orders: ComponentProps<typeof GateTroublePage>["orders"] & Pick<GateOrders, "trouble">;
  /** It shows that the board doesn't answer. */
  isSilent?: boolean;
  /** It shows what stops the gate, and that waits for nothing. */
  hasStop?: boolean;
}

/** The page of whatever makes a gate move. It says when the gate can't be ordered, and ends its orders with itself. */
export function GatePage({ orders, isSilent, hasStop, children, ...page }: GatePageProps) {
  const { trouble, stop } = orders;
  const navigation = useNavigation();
  // At once: with the whole wizard, its link would go before this page has slid away.
  useEffect(() => navigation.addListener("beforeRemove", () => void stop()), [navigation, stop]);
  const isSettled = useSettled(trouble ?? (isSilent ? "silent" : undefined));
  const isStoppable = trouble ? trouble === "learning" : hasStop;
  return (
    <WizardPage {...page}>
      <View style={styles.content} pointerEvents={isSettled || isStoppable ? "auto" : "box-only"}>
        {trouble ? <GateTroublePage trouble={trouble} orders={orders} /> : children}
      </View>
    </WizardPage>
  );
}

const styles = StyleSheet.create({ content: { flexGrow: 1, flexShrink: 1 } });

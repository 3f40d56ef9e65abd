import { useNavigation } from "@react-navigation/native";
import { type ComponentProps, useEffect } from "react";
import { StyleSheet, View } from "react-native";
import { useSettled, WizardPage } from "@/ui";
import { GateTroublePage } from "./GateTroublePage";
import type { GateOrders } from "./useGateOrders";

interface GatePageProps extends ComponentProps<typeof WizardPage> {
  orders: ComponentProps<typeof GateTroublePage>["orders"] & Pick<GateOrders, "trouble">;
  /** The page shows that the board doesn't answer. */
  isSilent?: boolean;
  /** The page shows a button that stops the gate. Its presses count at once, even before the page has settled. */
  hasStop?: boolean;
}

/** A page that moves a gate. It says when the gate can't take orders, and ends its own orders when it is left. */
export function GatePage({ orders, isSilent, hasStop, children, ...page }: GatePageProps) {
  const { trouble, stop } = orders;
  const navigation = useNavigation();
  // Before the page slides away: whoever leaves the whole wizard closes the link that the stop needs.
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

import { useNavigation } from "@react-navigation/native";
import { type ComponentProps, useEffect } from "react";
import { SettlingView, WizardPage } from "@/ui";
import { GateTroublePage } from "./GateTroublePage";
import type { GateOrders } from "./useGateOrders";

interface GatePageProps extends ComponentProps<typeof WizardPage> {
  orders: ComponentProps<typeof GateTroublePage>["orders"] & Pick<GateOrders, "trouble">;
  /** Names what is shown, so that a press that was meant for something else moves no gate. */
  name: string;
  /** It shows what stops the gate, and that waits for nothing. */
  hasStop?: boolean;
}

/** The page of whatever makes a gate move. It says when the gate can't be ordered, and ends its orders with itself. */
export function GatePage({ orders, name, hasStop, children, ...page }: GatePageProps) {
  const { trouble, stop } = orders;
  const navigation = useNavigation();
  // At once: with the whole wizard, its link would go before this page has slid away.
  useEffect(() => navigation.addListener("beforeRemove", () => void stop()), [navigation, stop]);
  return (
    <WizardPage {...page}>
      <SettlingView name={trouble ?? name} isSettled={!trouble && hasStop}>
        {trouble ? <GateTroublePage trouble={trouble} orders={orders} /> : children}
      </SettlingView>
    </WizardPage>
  );
}

import { useEffect, useEffectEvent, useState } from "react";
import { BleWizardContextProvider, WizardScreenAwake } from "@/capabilities/boards/pages";
import type { SettingsProps } from "@/device/contract";
import { routeEntries } from "@/shell/navigation/routes";
import { WizardStack } from "@/shell/navigation/WizardStack";
import { useUser } from "@/shell/UserContext";
import { type WizardRoute, wizardRoutes } from "./wizardRoutes";

/**
 * Whether the customer service's way through the installation is open. It is so from the start or never, and closes
 * for good once another problem than the jacks is found.
 */
function useAfterSalesWay(): boolean {
  const { assInProgress, assCurrentProblem, setAssCurrentProblem } = useUser();
  const [isOpen, setOpen] = useState(assInProgress);
  const isOtherProblem = Boolean(assCurrentProblem) && assCurrentProblem !== "cylinder";
  if (isOpen && isOtherProblem) setOpen(false);

  const forgetProblem = useEffectEvent(() => setAssCurrentProblem(false));
  useEffect(() => () => forgetProblem(), []);
  return isOpen;
}

/**
 * Installs a gate motor: from the unpacked kit to a gate that has a name and its place in the home. With an id, it goes
 * on with that gate, from its card.
 */
export function AddMotorStack({ itemId }: SettingsProps) {
  const isAfterSales = useAfterSalesWay();
  const steps =
    itemId === undefined
      ? wizardRoutes("AddGenericProduct")
      : wizardRoutes("productsScreen", "AddMotorStarter");
  const routes = routeEntries<WizardRoute>(steps).map(([name, { component, params, afterSales }]) => [
    name,
    { component, params: { ...params, ...(isAfterSales && afterSales) } },
  ]);
  return (
    <BleWizardContextProvider itemId={itemId}>
      <WizardScreenAwake />
      <WizardStack routes={Object.fromEntries(routes)} />
    </BleWizardContextProvider>
  );
}

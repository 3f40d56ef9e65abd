import { useEffect, useEffectEvent, useState } from "react";
import { BleWizardContextProvider, WizardScreenAwake } from "@/capabilities/boards/pages";
import type { SettingsProps } from "@/device/contract";
import { routeEntries } from "@/shell/navigation/routes";
import { WizardStack } from "@/shell/navigation/WizardStack";
import { useUser } from "@/shell/UserContext";
import { type WizardRoute, wizardRoutes } from "./wizardRoutes";

/**
 * Whether the installation shows the customer service's steps: the service had access at the start, and the problem may
 * still lie in the jacks.
 */
function useAfterSalesWay(): boolean {
  const { assInProgress, assCurrentProblem, setAssCurrentProblem } = useUser();
  const [hadAccess] = useState(assInProgress);

  const forgetProblem = useEffectEvent(() => setAssCurrentProblem(false));
  useEffect(() => () => forgetProblem(), []);
  return hadAccess && (!assCurrentProblem || assCurrentProblem === "cylinder");
}

/**
 * Installs a gate motor: from the unpacked kit to a gate that has a name and its place in the home. With an `itemId`,
 * it resumes the installation of that gate.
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

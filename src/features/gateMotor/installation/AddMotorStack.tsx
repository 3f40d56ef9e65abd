import { createStackNavigator } from "@react-navigation/stack";
import { useEffect, useEffectEvent, useState } from "react";
import { BleWizardContextProvider, useNamingTexts, WizardScreenAwake } from "@/capabilities/boards/pages";
import { returnToOpenScreen } from "@/shell/navigation/returnToOpenScreen";
import { type Routes, routeEntries } from "@/shell/navigation/routes";
import { screenLayout } from "@/shell/navigation/screenLayout";
import { stackOptions } from "@/shell/navigation/stackOptions";
import { useUser } from "@/shell/UserContext";
import { type WizardRoute, wizardRoutes } from "./wizardRoutes";

const Stack = createStackNavigator<Routes>();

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

/** Installs a gate motor: from the unpacked kit to a gate that has a name and its place in the home. */
export function AddMotorStack() {
  const isAfterSales = useAfterSalesWay();
  const giveNameDatas = useNamingTexts("motor");
  return (
    <BleWizardContextProvider>
      <WizardScreenAwake />
      <Stack.Navigator
        screenOptions={stackOptions}
        screenLayout={screenLayout}
        UNSTABLE_router={returnToOpenScreen}
      >
        {routeEntries<WizardRoute>(wizardRoutes).map(([name, { component, params, afterSales }]) => (
          <Stack.Screen
            key={name}
            name={name}
            component={component}
            initialParams={{
              ...params,
              ...(isAfterSales && afterSales),
              ...(name === "MotorGiveName" && { giveNameDatas }),
            }}
          />
        ))}
      </Stack.Navigator>
    </BleWizardContextProvider>
  );
}

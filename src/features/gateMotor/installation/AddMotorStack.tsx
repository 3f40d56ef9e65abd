import { createStackNavigator } from "@react-navigation/stack";
import { useEffect, useEffectEvent, useState } from "react";
import { useTranslation } from "react-i18next";
import { BleWizardContextProvider } from "@/capabilities/boards/pages";
import { useScreenAwake } from "@/platform/screenAwake";
import { returnToOpenScreen } from "@/shell/navigation/returnToOpenScreen";
import { screenLayout } from "@/shell/navigation/screenLayout";
import { stackOptions } from "@/shell/navigation/stackOptions";
import { useUser } from "@/shell/UserContext";
import { wizardRoutes } from "./wizardRoutes";

const Stack = createStackNavigator();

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

function useNamingTexts() {
  const { t } = useTranslation("motor");
  const presets = [t("GIVE_NAME_OPTION_1_LABEL"), t("GIVE_NAME_OPTION_2_LABEL")];
  return {
    headerTitle: t("GIVE_NAME_HEADER"),
    question: t("GIVE_NAME_QUESTION"),
    options: presets.map((preset) => ({ label: preset, value: preset })),
    custom: t("GIVE_NAME_CUSTOM"),
  };
}

/** Installs a gate motor: from the unpacked kit to a gate that has a name and its place in the home. */
export function AddMotorStack() {
  useScreenAwake();
  const isAfterSales = useAfterSalesWay();
  const giveNameDatas = useNamingTexts();
  return (
    <BleWizardContextProvider>
      <Stack.Navigator
        screenOptions={stackOptions}
        screenLayout={screenLayout}
        UNSTABLE_router={returnToOpenScreen}
      >
        {Object.entries(wizardRoutes).map(([name, { component, params, afterSales }]) => (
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

import { BleWizardContextProvider, WizardScreenAwake } from "@/capabilities/boards/pages";
import { useStep } from "@/shell/navigation/useStep";
import { WizardStack } from "@/shell/navigation/WizardStack";
import { wizardRoutes } from "./wizardRoutes";

/**
 * Installs a home gateway and connects it to the home's Wi-Fi. With an `itemId`, it resumes the installation of that
 * gateway.
 */
export function AddOrbelleStack() {
  const { itemId } = useStep<"AddORBELLE">().params;
  return (
    <BleWizardContextProvider words="orbelle" itemId={itemId}>
      <WizardScreenAwake />
      <WizardStack routes={wizardRoutes(itemId === undefined ? "AddGenericProduct" : "productsScreen")} />
    </BleWizardContextProvider>
  );
}

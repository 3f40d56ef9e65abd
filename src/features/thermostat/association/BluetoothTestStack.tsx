import { BleWizardContextProvider, ScanScreen } from "@/capabilities/boards/pages";
import { useStep } from "@/shell/navigation/useStep";
import { WizardStack } from "@/shell/navigation/WizardStack";
import { MagicPage } from "./IntroScreen";

function BluetoothIntroScreen() {
  const { navigation } = useStep();
  return (
    <MagicPage
      title="Magic BlueTooth Intro!!!!"
      texts={["Juste pour être sûr", "prêt"]}
      button="next"
      onPress={() => navigation.navigate("StartMagic")}
    />
  );
}

function TestoScreen() {
  const { navigation } = useStep();
  return (
    <MagicPage
      title="Magic BlueTooth !!!!"
      texts={["ça va ?", "ok on y va"]}
      button="retour"
      onPress={navigation.goBack}
    />
  );
}

/** For developers: finds and pairs whatever board is in reach. */
export const BluetoothTestStack = () => (
  <BleWizardContextProvider words="thermostat">
    <WizardStack
      routes={{
        BeforeStart: { component: BluetoothIntroScreen },
        StartMagic: { component: ScanScreen, params: { next: "AfterMagic" } },
        AfterMagic: { component: TestoScreen },
      }}
    />
  </BleWizardContextProvider>
);

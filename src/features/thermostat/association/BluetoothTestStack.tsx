import { BleWizardContextProvider, ScanScreen } from "@/capabilities/boards/pages";
import { useStep } from "@/shell/navigation/useStep";
import { WizardStack } from "@/shell/navigation/WizardStack";
import { Button, GuidePage, P, WizardPage } from "@/ui";

function BluetoothIntroScreen() {
  const { navigation } = useStep();
  return (
    <WizardPage title="" goBack={navigation.goBack}>
      <GuidePage
        picture="pairing"
        title="Magic BlueTooth Intro!!!!"
        buttons={<Button title="next" onPress={() => navigation.navigate("StartMagic")} />}
      >
        <P>Juste pour être sûr</P>
        <P>prêt</P>
      </GuidePage>
    </WizardPage>
  );
}

function TestoScreen() {
  const { navigation } = useStep();
  return (
    <WizardPage title="" goBack={navigation.goBack}>
      <GuidePage
        picture="pairing"
        title="Magic BlueTooth !!!!"
        buttons={<Button title="retour" onPress={navigation.goBack} />}
      >
        <P>ça va ?</P>
        <P>ok on y va</P>
      </GuidePage>
    </WizardPage>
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

import { useStep } from "@/shell/navigation/useStep";
import { Button, GuidePage, WizardPage } from "@/ui";

export function IntroScreen() {
  const { navigation } = useStep();
  return (
    <WizardPage title="Intro" goBack={navigation.goBack}>
      <GuidePage
        picture="pairing"
        title="Début Wizard"
        buttons={<Button title="next" onPress={() => navigation.navigate("StartMagic")} />}
      />
    </WizardPage>
  );
}

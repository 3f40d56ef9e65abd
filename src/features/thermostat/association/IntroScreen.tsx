import { useStep } from "@/shell/navigation/useStep";
import { Button, GuidePage, P, WizardPage } from "@/ui";

interface MagicPageProps {
  header?: string;
  title: string;
  texts?: readonly string[];
  button: string;
  onPress: () => void;
}

/** A page that only says where the wizard stands. */
export function MagicPage({ header, title, texts = [], button, onPress }: MagicPageProps) {
  const { navigation } = useStep();
  return (
    <WizardPage title={header} goBack={navigation.goBack}>
      <GuidePage picture="pairing" title={title} buttons={<Button title={button} onPress={onPress} />}>
        {texts.map((text) => (
          <P key={text}>{text}</P>
        ))}
      </GuidePage>
    </WizardPage>
  );
}

export function IntroScreen() {
  const { navigation } = useStep();
  return (
    <MagicPage
      header="Intro"
      title="Début Wizard"
      button="next"
      onPress={() => navigation.navigate("StartMagic")}
    />
  );
}

import { useStep } from "@/shell/navigation/useStep";
import { Button, GuidePage, P, WizardPage } from "@/ui";

interface MagicPageProps {
  header?: string;
  title: string;
  texts?: readonly string[];
  button: string;
  onPress: () => void;
}

/** A page without content: it only tells which step the wizard has reached. */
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

function Intro({ header }: Pick<MagicPageProps, "header">) {
  const { navigation } = useStep();
  const goOn = () => navigation.navigate("StartMagic");
  return <MagicPage header={header} title="Début Wizard" button="next" onPress={goOn} />;
}

export const IntroScreen = () => <Intro header="Intro" />;
/** The same page without a header. No step leads here. */
export const SecondIntroScreen = () => <Intro />;

import { useState } from "react";
import { useTranslation } from "react-i18next";
import { useStep } from "@/shell/navigation/useStep";
import { useTheme } from "@/theme";
import { Button, FormInput, GuidePage, WizardPage } from "@/ui";
import type { GiveNameDatas, NameParams } from "../stepParams";

const SHORTEST = 3;

const noTexts: GiveNameDatas = { headerTitle: "HeaderTitle", question: "GiveName Question" };

/** Lets the user name a new product, and hands the name to the next step. */
export function CommonNameScreen({ noBack }: { noBack?: boolean }) {
  const { t } = useTranslation();
  const { theme } = useTheme();
  const { navigation, params, goTo } = useStep<NameParams>();
  const { headerTitle, question = "" } = params.giveNameDatas ?? noTexts;
  const [name, setName] = useState("");

  const giveName = () => {
    if (params.next) goTo(params.next, { name, setName: true });
  };
  return (
    <WizardPage title={headerTitle || "nope2"} goBack={noBack ? undefined : navigation.goBack}>
      <GuidePage
        title={question}
        buttons={<Button title={t("motor:NEXT")} disabled={name.length < SHORTEST} onPress={giveName} />}
      >
        <FormInput
          name="deviceName"
          value={name}
          placeholder={t("addProduct:DEVICE_NAME")}
          color={theme.neutral_dark}
          bgColor="white"
          autoCapitalize="none"
          onChangeText={setName}
        />
      </GuidePage>
    </WizardPage>
  );
}

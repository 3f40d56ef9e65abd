import { useState } from "react";
import { useTranslation } from "react-i18next";
import { lengthOfName } from "@/device/creation/lengthOfName";
import { useStep } from "@/shell/navigation/useStep";
import { colors } from "@/theme";
import { Button, FormInput, GuidePage, useOnceDrawn, WizardPage } from "@/ui";
import type { NameParams } from "../stepParams";
import { useBoardText } from "../wizard/boardWords";

const SHORTEST = 3;

/** Lets the user name a new product, and hands the name to the next step. */
export function CommonNameScreen({ noBack }: { noBack?: boolean }) {
  const { t } = useTranslation();
  const text = useBoardText();
  const { navigation, params, goTo } = useStep<NameParams>();
  const [name, setName] = useState("");

  const giveName = useOnceDrawn(() => {
    if (params.next) goTo(params.next, { name, setName: true });
  });
  return (
    <WizardPage title={text("motor:GIVE_NAME_HEADER")} goBack={noBack ? undefined : navigation.goBack}>
      <GuidePage
        title={text("motor:GIVE_NAME_QUESTION")}
        buttons={
          <Button title={t("motor:NEXT")} disabled={lengthOfName(name) < SHORTEST} onPress={giveName} />
        }
      >
        <FormInput
          name="deviceName"
          value={name}
          placeholder={t("addProduct:DEVICE_NAME")}
          color={colors.black}
          bgColor={colors.white}
          autoCapitalize="none"
          onChangeText={setName}
        />
      </GuidePage>
    </WizardPage>
  );
}

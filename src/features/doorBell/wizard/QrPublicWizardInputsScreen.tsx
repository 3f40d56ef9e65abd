import { StackActions } from "@react-navigation/native";
import { useState } from "react";
import { useTranslation } from "react-i18next";
import { useStep } from "@/shell/navigation/useStep";
import { colors } from "@/theme";
import { Button, FormInput, GuidePage, P, useOnceDrawn, WizardPage } from "@/ui";
import type { NewDoorBell } from "./newDoorBell";

/** What visitors shall read about the household. */
export function QrPublicWizardInputsScreen() {
  const { t } = useTranslation("qrbasic");
  const { navigation, params, goTo } = useStep<"AddQrBasicInputs">();
  const [familyName, setFamilyName] = useState("");
  const [comment, setComment] = useState("");

  const { next, deviceUid = "", ...gathered } = params;
  const submit = useOnceDrawn(() => {
    if (next) goTo<NewDoorBell>(next, { ...gathered, deviceUid, family_name: familyName, comment });
  });
  const look = { color: colors.black, bgColor: colors.white };
  return (
    <WizardPage
      title={t("INPUTS_PAGE_HEADER")}
      // Leads past the page that reads the code: this code has been read.
      goBack={() => navigation.dispatch(StackActions.pop(2))}
    >
      <GuidePage title={t("INPUTS_PAGE_TITLE")} body={t("INPUTS_PAGE_BODY")}>
        <FormInput
          {...look}
          name="family_name"
          placeholder={t("INPUT_NAME_LABEL")}
          value={familyName}
          onChangeText={setFamilyName}
        />
        <FormInput
          {...look}
          name="comment"
          placeholder={t("INPUT_EXTRA_LABEL")}
          value={comment}
          onChangeText={setComment}
        />
        <Button title={t("account:REINIT_PASSWORD_SUBMIT")} onPress={submit} />
        <P>{t("INPUTS_PAGE_INFO")}</P>
      </GuidePage>
    </WizardPage>
  );
}

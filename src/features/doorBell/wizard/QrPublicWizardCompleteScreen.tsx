import { CommonActions } from "@react-navigation/native";
import { useEffect, useState } from "react";
import { useTranslation } from "react-i18next";
import { Validation } from "@/animations/Validation";
import { AnimatedLoaderMaison } from "@/capabilities/doorCalls/pages";
import { LeaveWhenGone } from "@/device/page/LeaveWhenGone";
import { backButton } from "@/platform/backButton";
import type { RecordId } from "@/records/types";
import { useStep } from "@/shell/navigation/useStep";
import { colors } from "@/theme";
import { AccessButton, Button, GuidePage, WizardPage } from "@/ui";
import { type CreationOutcome, createDoorBell, type NewDoorBell, sendDetails } from "./createDoorBell";

/** Registers the door bell, and says what came of it. */
export function QrPublicWizardCompleteScreen() {
  const { t } = useTranslation("qrbasic");
  const { navigation, params, goTo } = useStep<"AddQrBasicComplete">();
  const [outcome, setOutcome] = useState<CreationOutcome | { step: "upload" }>({ step: "upload" });
  const bell: NewDoorBell = { deviceUid: "", family_name: "", comment: "", ...params };

  const create = async () => {
    setOutcome({ step: "upload" });
    const created = await createDoorBell(bell);
    setOutcome(created);
    if (!("id" in created) || !navigation.isFocused()) return;
    // The steps before would create the same door bell again.
    navigation.dispatch((state) =>
      CommonActions.reset({ ...state, index: 0, routes: state.routes.slice(-1) }),
    );
  };
  // biome-ignore lint/correctness/useExhaustiveDependencies: once each time the page is opened.
  useEffect(() => {
    create();
  }, []);

  const isSending = outcome.step === "upload";
  useEffect(() => (isSending ? backButton.subscribe(() => true) : undefined), [isSending]);

  const subscribe = (objectId: RecordId) => params.next && goTo(params.next, { objectId });
  const sendAgain = async (id: RecordId) => {
    setOutcome({ step: "upload" });
    setOutcome({ step: (await sendDetails(id, bell)) ? "success" : "without_details", id });
  };

  if (outcome.step === "upload") {
    return (
      <WizardPage noHeader>
        <AnimatedLoaderMaison />
      </WizardPage>
    );
  }
  if (outcome.step === "success" || outcome.step === "without_details") {
    const { step, id } = outcome;
    const isWhole = step === "success";
    return (
      <WizardPage noHeader>
        <LeaveWhenGone isStep itemId={id} />
        <GuidePage
          centered
          picture={isWhole ? <Validation /> : "error"}
          title={t("CREATION_COMPLETE_TITLE")}
          body={isWhole ? undefined : t("DETAILS_NOT_SENT")}
          buttons={
            <>
              {!isWhole && <Button title={t("SEND_DETAILS_AGAIN")} onPress={() => sendAgain(id)} />}
              <Button
                altStyle={!isWhole}
                title={t("translation:BUTTON_NEXT")}
                onPress={() => subscribe(id)}
              />
            </>
          }
        />
      </WizardPage>
    );
  }
  const isUnknown = outcome.step === "unknown_error";
  return (
    <WizardPage noHeader>
      <GuidePage
        centered
        picture="error"
        title={isUnknown ? t("addProduct:CAN_NOT_ADD_TITLE") : t("QR_EXISTS_ELSEWHERE")}
        body={isUnknown ? t("addProduct:GENERIC_ERROR") : undefined}
        buttons={
          <>
            {isUnknown && <Button title={t("alerts:TRY_AGAIN")} onPress={create} />}
            <AccessButton
              title={t("addProduct:PAIRING_COMPLETED")}
              specialColor={colors.black}
              onPress={() => navigation.navigate("AddGenericProduct")}
            />
          </>
        }
      />
    </WizardPage>
  );
}

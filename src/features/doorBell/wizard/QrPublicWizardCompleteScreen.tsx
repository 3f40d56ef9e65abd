import { CommonActions } from "@react-navigation/native";
import { useEffect } from "react";
import { useTranslation } from "react-i18next";
import { Validation } from "@/animations/Validation";
import { AnimatedLoaderMaison } from "@/capabilities/doorCalls/pages";
import { useCreation } from "@/device/creation/useCreation";
import { useInFront } from "@/shell/navigation/useInFront";
import { useStep } from "@/shell/navigation/useStep";
import { colors } from "@/theme";
import { AccessButton, Button, GuidePage, useBackButton, WizardPage } from "@/ui";
import { newDoorBell } from "./newDoorBell";

/** Registers the door bell, and says what came of it. */
export function QrPublicWizardCompleteScreen() {
  const { t } = useTranslation("qrbasic");
  const { navigation, params, goTo } = useStep<"AddQrBasicComplete">();
  const inFront = useInFront();
  const { stage, id, create } = useCreation(() =>
    newDoorBell({ deviceUid: "", family_name: "", comment: "", ...params }),
  );

  // biome-ignore lint/correctness/useExhaustiveDependencies: once each time the page is opened.
  useEffect(() => {
    create();
  }, []);
  const isThere = id !== undefined;
  useEffect(() => {
    if (!isThere) return;
    // Removes the earlier steps: whoever went back to them would create the same door bell again.
    inFront().then(() =>
      navigation.dispatch((state) =>
        CommonActions.reset({ ...state, index: 0, routes: state.routes.slice(-1) }),
      ),
    );
  }, [isThere, inFront, navigation]);

  const isSending = stage === "idle" || stage === "request";
  useBackButton(isSending, () => undefined);

  if (isSending) {
    return (
      <WizardPage noHeader>
        <AnimatedLoaderMaison />
      </WizardPage>
    );
  }
  if (isThere) {
    const isWhole = stage === "created";
    return (
      <WizardPage noHeader>
        <GuidePage
          centered
          picture={isWhole ? <Validation /> : "error"}
          title={t("CREATION_COMPLETE_TITLE")}
          body={isWhole ? undefined : t("DETAILS_NOT_SENT")}
          buttons={
            <>
              {!isWhole && <Button title={t("SEND_DETAILS_AGAIN")} onPress={create} />}
              <Button
                altStyle={!isWhole}
                title={t("translation:BUTTON_NEXT")}
                onPress={() => params.next && goTo(params.next, { objectId: id })}
              />
            </>
          }
        />
      </WizardPage>
    );
  }
  const hasFailed = stage === "failed";
  return (
    <WizardPage noHeader>
      <GuidePage
        centered
        picture="error"
        title={hasFailed ? t("addProduct:CAN_NOT_ADD_TITLE") : t("QR_EXISTS_ELSEWHERE")}
        body={hasFailed ? t("addProduct:GENERIC_ERROR") : undefined}
        buttons={
          <>
            {hasFailed && <Button title={t("alerts:TRY_AGAIN")} onPress={create} />}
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

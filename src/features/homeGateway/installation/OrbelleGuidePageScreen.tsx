import type { ReactNode } from "react";
import { useTranslation } from "react-i18next";
import { StyleSheet, View } from "react-native";
import { CheckBlueToothScreen, useGuidePages } from "@/capabilities/boards/pages";
import { Illustration, type IllustrationName } from "@/icons";
import { useStep } from "@/shell/navigation/useStep";
import { space, useTheme } from "@/theme";
import { Button, GuidePage, ModalContainer, PageIndicators, Pager, useDialog, WizardPage } from "@/ui";

const openings = ["swing", "slide", "garage"];

/** How to wire the gateway and fit its sensor. */
export function OrbelleGuidePageScreen() {
  const { t } = useTranslation("orbelle");
  const { theme } = useTheme();
  const { show } = useDialog();
  const { navigation, params } = useStep<"AddOrbelleGuide">();

  const showPopUp = (id: string) => {
    const key = `GUIDE_${id.toUpperCase()}_POPUP`;
    show(() => (
      <ModalContainer
        title={t(`${key}_TITLE`)}
        illustration={id === "swing" && <Illustration name="swingGateOpening" />}
        illustrationPos="afterTitle"
        description={t(`${key}_DESCRIPTION`)}
      />
    ));
  };
  const pages: { picture: IllustrationName; buttons: (goNext: () => void) => ReactNode }[] = [
    {
      picture: "installation",
      buttons: (goNext) => <Button title={t("motor:NEXT")} onPress={goNext} />,
    },
    {
      picture: "homeGateway",
      buttons: (goNext) => (
        <>
          {openings.map((id) => (
            <Button
              key={id}
              altStyle
              title={t(`GUIDE_${id.toUpperCase()}_BUTTON_LABEL`)}
              onPress={() => showPopUp(id)}
            />
          ))}
          <Button title={t("motor:NEXT")} onPress={goNext} />
        </>
      ),
    },
    {
      picture: "controlBoard",
      buttons: (goNext) => (
        <>
          <Button title={t("GUIDE_STEP_3_BUTTON_OK")} onPress={goNext} />
          <Button altStyle title={t("GUIDE_STEP_3_BUTTON_NOK")} onPress={() => showPopUp("led_nok")} />
        </>
      ),
    },
  ];
  const { page, pagerProps, goNext, goBack } = useGuidePages(pages.length, params.next ?? "WifiSetUp");

  return (
    <WizardPage title={t("GUIDE_TITLE")} goBack={goBack}>
      <CheckBlueToothScreen onCancelBluetooth={navigation.goBack} />
      <Pager {...pagerProps}>
        {pages.map(({ picture, buttons }, index) => (
          <GuidePage
            key={picture}
            picture={picture}
            step={`${t("motor:STEP")} ${index + 1}/${pages.length}`}
            title={t(`GUIDE_STEP_${index + 1}_TITLE`)}
            body={t(`GUIDE_STEP_${index + 1}_DESCRIPTION`)}
            buttons={buttons(goNext)}
          />
        ))}
      </Pager>
      <View style={styles.foot}>
        <PageIndicators currentPageIndex={page} maxPages={pages.length} color={theme.neutral_dark} />
      </View>
    </WizardPage>
  );
}

const styles = StyleSheet.create({ foot: { paddingHorizontal: space.xl, paddingBottom: space.s } });

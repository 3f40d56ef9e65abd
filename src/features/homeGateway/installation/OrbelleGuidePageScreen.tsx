import { useTranslation } from "react-i18next";
import { BoardGuide, type BoardGuideProps } from "@/capabilities/boards/pages";
import { Illustration } from "@/icons";
import { useStep } from "@/shell/navigation/useStep";
import { Button, ModalContainer, useDialog } from "@/ui";

const openings = ["swing", "slide", "garage"];

/** How to wire the gateway and fit its sensor. */
export function OrbelleGuidePageScreen() {
  const { t } = useTranslation("orbelle");
  const { show } = useDialog();
  const { params } = useStep<"AddOrbelleGuide">();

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
  const pages: BoardGuideProps["pages"] = [
    { picture: "installation" },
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
  return (
    <BoardGuide
      title={t("GUIDE_TITLE")}
      next={params.next ?? "WifiSetUp"}
      pages={pages.map((page, index) => ({
        ...page,
        step: `${t("motor:STEP")} ${index + 1}/${pages.length}`,
        title: t(`GUIDE_STEP_${index + 1}_TITLE`),
        body: t(`GUIDE_STEP_${index + 1}_DESCRIPTION`),
      }))}
    />
  );
}

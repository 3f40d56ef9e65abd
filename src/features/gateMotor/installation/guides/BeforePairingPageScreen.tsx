import { useTranslation } from "react-i18next";
import { useGuidePages } from "@/capabilities/boards/pages";
import { useStep } from "@/shell/navigation/useStep";
import { Button, GuidePage, Pager, WizardPage } from "@/ui";
import { useGlobalModal } from "@/ui/modal/GlobalModalContext";
import { DownloadManual } from "./DownloadManual";

/** What to have done, and at hand, before the board is searched. */
export function BeforePairingPageScreen() {
  const { t } = useTranslation("motor");
  const modal = useGlobalModal();
  const { params } = useStep<"AddMotorStarter">();
  const { pagerProps, goNext, goBack } = useGuidePages(2, params.next ?? "AddMotorBluetoothPairing");
  const next = <Button title={t("NEXT")} onPress={goNext} />;

  const offerManuals = () => {
    modal.setContent(<DownloadManual />, { type: "centered" });
    modal.open();
  };
  return (
    <WizardPage title={t("GUIDE_TITLE")} goBack={goBack}>
      <Pager {...pagerProps}>
        <GuidePage
          picture="installation"
          title={t("BEFORE_PAIRING_TITLE")}
          body={t("BEFORE_PAIRING_BODY")}
          buttons={
            <>
              <Button altStyle title={t("DOWNLOAD_MANUAL")} onPress={offerManuals} />
              {next}
            </>
          }
        />
        <GuidePage
          picture="wifiPassword"
          title={t("TAKE_YOUR_WIFI_PASSWORD_TITLE")}
          body={t("TAKE_YOUR_WIFI_PASSWORD_BODY")}
          buttons={next}
        />
      </Pager>
    </WizardPage>
  );
}

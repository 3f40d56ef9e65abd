/*
 * Shows two guide pages in a pager, each with a button that goes on from its own index, and names
 * the step that follows them: `params.next`, or Bluetooth pairing if there is none. From the first
 * page the user can also pick a kit in a dialog, whose manual is then looked up in the app's
 * language and opened in the browser.
 */
import { useTranslation } from "react-i18next";
import { getManual, useGuidePages } from "@/capabilities/boards/pages";
import { links } from "@/platform/links";
import { useStep } from "@/shell/navigation/useStep";
import { tellFailure } from "@/shell/tellFailure";
import { Button, GuidePage, Pager, WizardPage } from "@/ui";
import { useDialog } from "@/ui/modal/useDialog";

/**
 * Each value serves both as part of a translation key, such as `QVN_438101_NAME`, and as the kit
 * that `getManual` is asked for.
 */
const kits = ["438101", "438102", "438103"];

/** What to do, and what to have at hand, before the search for the board. */
export function BeforePairingPageScreen() {
  const { t, i18n } = useTranslation("motor");
  const dialog = useDialog();
  const { params } = useStep<"AddMotorStarter">();
  // The 2 has to match the number of pages in the pager below, whose buttons pass the indexes 0
  // and 1.
  const { pagerProps, goNextFrom, goBack } = useGuidePages(2, params.next ?? "AddMotorBluetoothPairing");
  const next = (index: number) => <Button title={t("NEXT")} onPress={goNextFrom(index)} />;

  const offerManuals = async () => {
    const kit = await dialog.choose({
      title: t("DOWNLOAD_MANUAL_POPUP_TITLE"),
      body: t("DOWNLOAD_MANUAL_POPUP_DESCRIPTION"),
      choices: kits.map((value) => ({ value, label: t(`productRelated:QVN_${value}_NAME`) })),
    });
    // Without a choice this ends quietly, whereas a missing address is told to the user.
    if (!kit) return;
    const address = await getManual(kit, i18n.language);
    if (address) links.openBrowser(address);
    else tellFailure();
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
              {next(0)}
            </>
          }
        />
        <GuidePage
          picture="wifiPassword"
          title={t("TAKE_YOUR_WIFI_PASSWORD_TITLE")}
          body={t("TAKE_YOUR_WIFI_PASSWORD_BODY")}
          buttons={next(1)}
        />
      </Pager>
    </WizardPage>
  );
}

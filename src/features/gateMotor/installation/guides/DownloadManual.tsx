/*
 * Lists the kits as buttons in a modal, and opens the chosen kit's manual in the browser, in the
 * app's language.
 */
import { useTranslation } from "react-i18next";
import { getManual } from "@/capabilities/boards/pages";
import { links } from "@/platform/links";
import { ModalContainer } from "@/ui";
import { useGlobalModal } from "@/ui/modal/GlobalModalContext";

const kits = ["438101", "438102", "438103"];

/** Body of the modal that offers the manual of each kit. */
export function DownloadManual() {
  const { t, i18n } = useTranslation();
  const { close } = useGlobalModal();

  const downloadManual = async (kit: string) => {
    const address = await getManual(kit, i18n.language);
    // The modal closes only once there is an address to open. Without one it stays, and the kits
    // remain on offer.
    if (!address) return;
    links.openBrowser(address);
    close();
  };
  return (
    <ModalContainer
      title={t("motor:DOWNLOAD_MANUAL_POPUP_TITLE")}
      description={t("motor:DOWNLOAD_MANUAL_POPUP_DESCRIPTION")}
      buttons={kits.map((kit) => ({
        id: kit,
        label: t(`productRelated:QVN_${kit}_NAME`),
        callback: downloadManual,
      }))}
    />
  );
}

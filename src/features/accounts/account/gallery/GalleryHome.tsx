import { useNavigation } from "@react-navigation/native";
import { useTranslation } from "react-i18next";
import { Api } from "@/cloud/Api";
import { succeeded } from "@/cloud/results";
import type { Navigation } from "@/shell/navigation/routes";
import { useReading } from "@/shell/useReading";
import { appState } from "@/store/appStore";
import { getObjectById } from "@/store/selectors";
import { TryAgain, Waiting } from "@/ui";
import { AccountPage } from "../../page/AccountPage";
import { AccountScreenLine } from "../../page/AccountScreenLine";

/** The devices of which the cloud keeps pictures or videos. */
export function GalleryHome() {
  const { t } = useTranslation();
  const navigation = useNavigation<Navigation>();
  const owners = useReading(async () => {
    const result = await Api.getAllFiles();
    return succeeded(result) ? result.res?.map(({ resource }) => resource) : undefined;
  });

  return (
    <AccountPage title={t("account:GALLERY")}>
      {!owners.value && !owners.isFailed && <Waiting />}
      {owners.isFailed && <TryAgain text={t("doorkeeper:CAPTURES_NOT_LOADED")} onPress={owners.load} />}
      {owners.value?.map(({ id, files = [] }) => (
        <AccountScreenLine
          key={id}
          id={id}
          icon="gallery"
          // Pictures may outlive their device.
          title={`${getObjectById(appState(), id)?.name ?? id} (${files.length})`}
          actionType="navigate"
          fullTouchable
          callback={() => navigation.navigate("DeviceGallery", { itemId: id })}
        />
      ))}
    </AccountPage>
  );
}

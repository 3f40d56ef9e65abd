import { useNavigation } from "@react-navigation/native";
import { useCallback, useEffect, useState } from "react";
import { useTranslation } from "react-i18next";
import { Api, type FileOwner } from "@/cloud/Api";
import { succeeded } from "@/cloud/results";
import type { Navigation } from "@/shell/navigation/routes";
import { appState } from "@/store/appStore";
import { getObjectById } from "@/store/selectors";
import { TryAgain, Waiting } from "@/ui";
import { AccountPage } from "../../page/AccountPage";
import { AccountScreenLine } from "../../page/AccountScreenLine";

/** The devices of which the cloud keeps pictures or videos. */
export function GalleryHome() {
  const { t } = useTranslation();
  const navigation = useNavigation<Navigation>();
  const [owners, setOwners] = useState<FileOwner[] | "failed">();

  const load = useCallback(async () => {
    setOwners(undefined);
    const result = await Api.getAllFiles();
    setOwners(succeeded(result) ? result.res?.map(({ resource }) => resource) : "failed");
  }, []);
  useEffect(() => {
    load();
  }, [load]);

  return (
    <AccountPage title={t("account:GALLERY")}>
      {!owners && <Waiting />}
      {owners === "failed" && <TryAgain text={t("doorkeeper:CAPTURES_NOT_LOADED")} onPress={load} />}
      {Array.isArray(owners) &&
        owners.map(({ id, files = [] }) => (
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

import { useEffect, useState } from "react";
import { useTranslation } from "react-i18next";
import { ScrollView, StyleSheet, View } from "react-native";
import { DeleteObjectButton } from "@/device/page/DeleteObjectButton";
import type { PickedPhoto } from "@/platform/photos/types";
import { useStep } from "@/shell/navigation/useStep";
import { tellFailure } from "@/shell/tellFailure";
import { WizardPage } from "@/ui";
import type { BellForm } from "../bellSetup";
import { useQrObject } from "../useQrObject";
import { QrCodeSettingsForm } from "./QrCodeSettingsForm";
import { QrCodeVDPImage } from "./QrCodeVDPImage";

const asSetup = ({ base64, type }: PickedPhoto) => ({ base64data: base64, type });

/** What a door bell shows to visitors, and which gate it opens. Each change is sent at once. */
export function QrCodeVDPSettingsScreen() {
  const { t } = useTranslation("qrbasic");
  const { navigation, params } = useStep<"QrCodeSettingsHome">();
  const bell = useQrObject(params.itemId ?? -1);
  const { name = "", statuses, image, tempImage, getImage, setTempImage, updateSettings } = bell;
  /** The one that the cloud took last. It goes along with every later change. */
  const [photo, setPhoto] = useState<PickedPhoto>();

  const refreshSnap = statuses?.refreshSnap;
  // biome-ignore lint/correctness/useExhaustiveDependencies: the status says that the photo is a new one.
  useEffect(() => getImage(), [getImage, refreshSnap]);
  // What was chosen here, later pages load from the cloud.
  useEffect(() => () => setTempImage(undefined), [setTempImage]);

  const stored = {
    object: name,
    family_name: String(statuses?.family_name ?? ""),
    comment: String(statuses?.comment ?? ""),
  };
  const save = async (values: BellForm, picked = photo) => {
    const isSaved = await updateSettings(values, stored, picked && asSetup(picked));
    if (!isSaved) tellFailure();
    return isSaved;
  };
  const changePhoto = async (picked: PickedPhoto) => {
    setTempImage({ uri: picked.uri });
    if (await save({}, picked)) setPhoto(picked);
    else setTempImage(photo && { uri: photo.uri });
  };

  return (
    <WizardPage title={name} goBack={navigation.goBack}>
      <ScrollView contentContainerStyle={styles.page} keyboardShouldPersistTaps="handled">
        <QrCodeVDPImage
          source={tempImage ?? image}
          label={t("SETTINGS_MODIFY_PICTURE")}
          onPick={changePhoto}
        />
        <QrCodeSettingsForm bell={bell} stored={stored} save={save} />
        <View style={styles.deletion}>
          <DeleteObjectButton />
        </View>
      </ScrollView>
    </WizardPage>
  );
}

const styles = StyleSheet.create({
  page: { paddingHorizontal: 16 },
  deletion: { marginVertical: 24 },
});

import { useState } from "react";
import { useTranslation } from "react-i18next";
import { ScrollView, StyleSheet, View } from "react-native";
import { DeleteObjectButton } from "@/device/page/DeleteObjectButton";
import { useStep } from "@/shell/navigation/useStep";
import { useUpToDate } from "@/shell/useUpToDate";
import { space } from "@/theme";
import { WizardPage } from "@/ui";
import { useQrObject } from "../useQrObject";
import { QrCodeSettingsForm } from "./QrCodeSettingsForm";
import { QrCodeVDPImage } from "./QrCodeVDPImage";

/** What a door bell shows to visitors, and which gate it opens. Each change is sent at once. */
export function QrCodeVDPSettingsScreen() {
  const { t } = useTranslation("qrbasic");
  const { navigation, params } = useStep<"QrCodeSettingsHome">();
  const bell = useQrObject(params.itemId ?? -1);
  const { name = "", image, tempImage, getImage, changePhoto } = bell;

  useUpToDate(getImage);
  // The cloud has just taken this photo. For a while, it may still give the one before.
  const [taken, setTaken] = useState<{ uri: string }>();

  return (
    <WizardPage title={name} goBack={navigation.goBack}>
      <ScrollView contentContainerStyle={styles.page} keyboardShouldPersistTaps="handled">
        <QrCodeVDPImage
          source={tempImage ?? taken ?? image}
          label={t("SETTINGS_MODIFY_PICTURE")}
          onPick={(photo) => changePhoto(photo, () => setTaken({ uri: photo.uri }))}
        />
        <QrCodeSettingsForm bell={bell} />
        <View style={styles.deletion}>
          <DeleteObjectButton />
        </View>
      </ScrollView>
    </WizardPage>
  );
}

const styles = StyleSheet.create({
  page: { paddingHorizontal: space.l },
  deletion: { marginVertical: space.xl },
});

import { useRef } from "react";
import { Image, type ImageSourcePropType, StyleSheet, View } from "react-native";
import { pictograms } from "@/icons";
import type { PickedPhoto } from "@/platform/photos/types";
import { colors, space, useTheme } from "@/theme";
import { MyBottomSheet, type SheetHandle } from "@/ui";
import { PhotoChoices } from "../photo/PhotoChoices";
import { SettingsButton } from "../photo/SettingsButton";

interface QrCodeVDPImageProps {
  source: ImageSourcePropType | undefined;
  /** Names the button that changes the photo. */
  label: string;
  onPick: (photo: PickedPhoto) => void;
}

/** The door bell's photo, and the way to another one. */
export function QrCodeVDPImage({ source, label, onPick }: QrCodeVDPImageProps) {
  const { theme } = useTheme();
  const sheet = useRef<SheetHandle>(null);
  return (
    <View style={styles.place}>
      <View style={[styles.circle, { backgroundColor: theme.neutral_light }]}>
        {source && <Image source={source} resizeMode="cover" style={styles.photo} />}
      </View>
      <View style={styles.button}>
        <SettingsButton
          accessibilityLabel={label}
          backgroundColor={theme.primary_2_medium}
          icon={<pictograms.camera size={28} color={colors.white} />}
          onPress={() => sheet.current?.present()}
        />
      </View>
      <MyBottomSheet title={label} myRef={sheet}>
        <View style={styles.choices}>
          <PhotoChoices onChoice={() => sheet.current?.dismiss()} onPick={onPick} />
        </View>
      </MyBottomSheet>
    </View>
  );
}

const SIZE = 136;

const styles = StyleSheet.create({
  place: { width: SIZE, height: SIZE, alignSelf: "center", marginVertical: space.l },
  circle: { width: SIZE, height: SIZE, borderRadius: SIZE / 2, overflow: "hidden" },
  photo: { width: SIZE, height: SIZE },
  button: { position: "absolute", right: -8, bottom: -8 },
  choices: { paddingVertical: space.xl },
});

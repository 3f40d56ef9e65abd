import { useTranslation } from "react-i18next";
import { Image, StyleSheet, View } from "react-native";
import { archiveIcons, defaultDoorPhonePicture } from "@/icons";
import { colors, fontSizes, space, Text } from "@/theme";
import { IconButtonRound } from "@/ui";

const LIGHT_SHADE = "#00000059";

interface IdlePictureProps {
  /** What the cloud last heard, which may be outdated: the door can be called all the same. */
  isOffline: boolean;
  onLook: () => void;
}

/** Stands in place of the door's picture until a press calls the door. */
export function IdlePicture({ isOffline, onLook }: IdlePictureProps) {
  const { t } = useTranslation("doorCalls");
  return (
    <View style={styles.frame}>
      <Image source={defaultDoorPhonePicture} blurRadius={2} resizeMode="cover" style={styles.picture} />
      <View style={styles.shade}>
        <IconButtonRound
          iconXml={archiveIcons["big-eye"]}
          iconSize={80}
          strokeColor={colors.white}
          callback={onLook}
          accessibilityLabel={t("LOOK")}
        />
        {isOffline && (
          <Text role="status" style={styles.text}>
            {t("DOOR_OFFLINE")}
          </Text>
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { width: "100%", aspectRatio: 16 / 9, overflow: "hidden" },
  picture: { ...StyleSheet.absoluteFill, width: "100%", height: "100%" },
  // Keeps the white button visible before a bright sky.
  shade: {
    ...StyleSheet.absoluteFill,
    alignItems: "center",
    justifyContent: "center",
    gap: space.m,
    padding: space.l,
    backgroundColor: LIGHT_SHADE,
  },
  text: {
    paddingVertical: space.xs,
    paddingHorizontal: space.m,
    borderRadius: 12,
    backgroundColor: colors.shade,
    color: colors.white,
    fontSize: fontSizes.label,
    lineHeight: 22,
    textAlign: "center",
  },
});

import { StyleSheet, View } from "react-native";
import { pictograms } from "@/icons";
import type { ExtraButton } from "../header/ExtraButtons";
import { HeaderWithBack, type HeaderWithBackProps } from "../header/HeaderWithBack";

interface ScreenHeaderProps {
  title?: string;
  /** Shows a back arrow. */
  goBack?: () => void;
  /** Shows an information button. */
  showInfos?: () => void;
  /** Shows a close button. */
  closeAction?: () => void;
}

function infoButton(action: () => void): ExtraButton {
  return { action, svgr: <pictograms.infoCircle size={24} />, accessibilityLabel: "information" };
}

function closeButton(action: () => void): ExtraButton {
  return { action, svgr: <pictograms.closeCircle size={24} />, accessibilityLabel: "close" };
}

function WizardHeader(props: HeaderWithBackProps) {
  return (
    <View style={styles.box}>
      <HeaderWithBack centered noShadow bgColor="transparent" backSVG {...props} />
    </View>
  );
}

/** The header of the installation wizards. */
export function ScreenHeader({ title, goBack, showInfos, closeAction }: ScreenHeaderProps) {
  const extraButtons = [
    ...(showInfos ? [infoButton(showInfos)] : []),
    ...(closeAction ? [closeButton(closeAction)] : []),
  ];
  return (
    <WizardHeader title={title} noBack={!goBack} goBack={{ action: goBack }} extraButtons={extraButtons} />
  );
}

/** The wizard header whose back arrow is always there; by itself it goes back one screen. */
export function BackOnlyScreenHeader({ title, goBack, showInfos }: Omit<ScreenHeaderProps, "closeAction">) {
  return (
    <WizardHeader
      title={title}
      goBack={{ action: goBack }}
      extraButtons={showInfos && [infoButton(showInfos)]}
    />
  );
}

const styles = StyleSheet.create({
  box: { height: 64, justifyContent: "center", backgroundColor: "transparent" },
});

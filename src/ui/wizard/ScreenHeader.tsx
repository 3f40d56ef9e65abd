import { useTranslation } from "react-i18next";
import { StyleSheet } from "react-native";
import { pictograms } from "@/icons";
import type { ExtraButton } from "../header/ExtraButtons";
import type { HeaderWithBackProps } from "../header/HeaderWithBack";
import { PageHeader } from "../header/PageHeader";

interface ScreenHeaderProps {
  title?: string;
  /** Shows a back arrow. */
  goBack?: () => void;
  /** Shows an information button. */
  showInfos?: () => void;
  /** Shows a close button. */
  closeAction?: () => void;
}

function infoButton(action: () => void, accessibilityLabel: string): ExtraButton {
  return { action, svgr: <pictograms.infoCircle size={24} />, accessibilityLabel };
}

function closeButton(action: () => void, accessibilityLabel: string): ExtraButton {
  return { action, svgr: <pictograms.closeCircle size={24} />, accessibilityLabel };
}

const WizardHeader = (props: HeaderWithBackProps) => (
  <PageHeader style={styles.box} bgColor="transparent" {...props} />
);

/** The header of the installation wizards. */
export function ScreenHeader({ title, goBack, showInfos, closeAction }: ScreenHeaderProps) {
  const { t } = useTranslation();
  const extraButtons = [
    ...(showInfos ? [infoButton(showInfos, t("INFORMATION"))] : []),
    ...(closeAction ? [closeButton(closeAction, t("CLOSE"))] : []),
  ];
  return (
    <WizardHeader title={title} noBack={!goBack} goBack={{ action: goBack }} extraButtons={extraButtons} />
  );
}

/** The wizard header whose back arrow is always there. Without `goBack`, the arrow goes back one screen. */
export function BackOnlyScreenHeader({ title, goBack, showInfos }: Omit<ScreenHeaderProps, "closeAction">) {
  const { t } = useTranslation();
  return (
    <WizardHeader
      title={title}
      goBack={{ action: goBack }}
      extraButtons={showInfos && [infoButton(showInfos, t("INFORMATION"))]}
    />
  );
}

const styles = StyleSheet.create({
  box: { minHeight: 64 },
});

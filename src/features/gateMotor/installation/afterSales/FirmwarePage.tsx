import { useEffect } from "react";
import { useTranslation } from "react-i18next";
import { useBleWizard } from "@/capabilities/boards/pages";
import { useLeaveWizard } from "@/shell/navigation/useLeaveWizard";
import { useTheme } from "@/theme";
import { Button, GuidePage, H3, P, WizardPage } from "@/ui";

interface FirmwarePageProps {
  header: string;
  title: string;
  body: string;
  firmware: string;
  button: string;
  onPress: () => void;
}

/** The page of the two steps around an update of the board's firmware. */
export function FirmwarePage({ header, title, body, firmware, button, onPress }: FirmwarePageProps) {
  const { t } = useTranslation("motor");
  const { theme } = useTheme();
  const { read } = useBleWizard();
  const leaveWizard = useLeaveWizard();

  // Connects again if the link was lost. The page doesn't need the value.
  useEffect(() => {
    read("BOARD_ID");
  }, [read]);

  return (
    <WizardPage title={header} closeAction={leaveWizard}>
      <GuidePage picture="house" title={title} buttons={<Button title={button} onPress={onPress} />}>
        <H3>{body}</H3>
        <P color={theme.neutral_dark} style={{ fontWeight: "bold" }}>
          {`${t("CYLINDER_WIZARD_WAIT_FIRMWARE_UPDATE_READING")} : ${firmware}`}
        </P>
      </GuidePage>
    </WizardPage>
  );
}

import type { ReactNode } from "react";
import { useTranslation } from "react-i18next";
import { StyleSheet, View } from "react-native";
import { AppIcon } from "@/icons";
import { useIsOpen } from "@/shell/useIsOpen";
import { colors, space, useTheme } from "@/theme";
import { Button, dialogTitle, H1PopUp, H3, ModalContainer, P } from "@/ui";
import { BusyButton } from "../../forms/BusyButton";

interface DeletionDialogProps {
  title: string;
  text: string;
  children?: ReactNode;
  /** Disables the button that deletes. */
  isIncomplete?: boolean;
  /** `isWanted` is false once the user has closed the dialog: nothing is deleted then, and no failure told. */
  confirm: (isWanted: () => boolean) => Promise<void>;
  close: () => void;
}

/** One of the two questions before an account is deleted. */
export function DeletionDialog({ title, text, children, isIncomplete, confirm, close }: DeletionDialogProps) {
  const { t } = useTranslation();
  const { theme } = useTheme();
  const isOpen = useIsOpen();

  return (
    <ModalContainer>
      <View style={styles.content}>
        <View style={styles.warning}>
          <AppIcon name="Danger" size={48} color={theme.critical_dark} />
          <H3 centered color={theme.critical_dark}>
            {t("account:DELETE_ACCOUNT_WARNING")}
          </H3>
        </View>
        <H1PopUp {...dialogTitle} style={styles.title}>
          {title}
        </H1PopUp>
        <P>{text}</P>
        {children}
        <View style={styles.buttons}>
          <BusyButton
            title={t("account:DELETE")}
            bgColor={theme.critical_dark}
            titleColor={colors.white}
            noBorder
            disabled={isIncomplete}
            work={() => confirm(isOpen)}
            testID="deletion-confirm"
          />
          <Button altStyle noBorder title={t("CANCEL")} onPress={close} />
        </View>
      </View>
    </ModalContainer>
  );
}

const styles = StyleSheet.create({
  content: { gap: space.l },
  warning: { alignItems: "center", gap: space.s },
  title: { lineHeight: 28 },
  buttons: { gap: space.s, marginTop: space.s },
});

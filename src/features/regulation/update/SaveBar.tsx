import type { ReactNode } from "react";
import { useTranslation } from "react-i18next";
import { StyleSheet, View } from "react-native";
import { space } from "@/theme";
import { Button, useOnceDrawn } from "@/ui";

interface SaveBarProps {
  cancel: () => void;
  save: () => void;
  disabled: boolean;
  icon?: ReactNode;
}

/** The buttons that cancel or save a form. */
export function SaveBar({ cancel, save, disabled, icon }: SaveBarProps) {
  const { t } = useTranslation();
  return (
    <View style={styles.buttons}>
      <View style={styles.half}>
        <Button altStyle title={t("CANCEL")} onPress={cancel} />
      </View>
      <View style={styles.half}>
        <Button title={t("SAVE")} onPress={useOnceDrawn(save)} disabled={disabled} icon={icon} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  buttons: { flexDirection: "row", gap: space.l, marginTop: space.l },
  half: { flex: 1 },
});

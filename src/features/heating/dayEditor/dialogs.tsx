import { type ReactNode, useState } from "react";
import { useTranslation } from "react-i18next";
import { StyleSheet, View } from "react-native";
import { PureIconRender } from "@/icons";
import { fontSizes, space, Text, useTheme } from "@/theme";
import { dialogTitle, H2, ModalContainer, PressArea, TimeWheel, useOnceDrawn } from "@/ui";
import { capitalise } from "../capitalise";
import { RangeFields, type RangeFieldsProps } from "./RangeFields";

interface DialogProps {
  title: string;
  /** Without this button, the dialog closes as soon as the user chooses something in it. */
  confirm?: { label: string; callback: () => void };
  onCancel: () => void;
  children: ReactNode;
}

function Dialog({ title, confirm, onCancel, children }: DialogProps) {
  const { t } = useTranslation();
  const buttons = [{ label: t("CANCEL"), callback: onCancel, noBorder: true, altStyle: true }];
  return (
    <ModalContainer hideCloseButton buttons={confirm ? [confirm, ...buttons] : buttons}>
      <H2 {...dialogTitle} style={styles.title}>
        {title}
      </H2>
      {children}
    </ModalContainer>
  );
}

interface TimeDialogProps {
  title: string;
  /** "HH:MM" */
  time: string;
  onChoose: (time: string) => void;
  onCancel: () => void;
}

export function TimeDialog({ title, time, onChoose, onCancel }: TimeDialogProps) {
  const { t } = useTranslation();
  // The wheel has no "24:00": it shows the end of the day as "00:00".
  const [chosen, setChosen] = useState(time === "24:00" ? "00:00" : time || "12:00");
  const choose = useOnceDrawn(() => onChoose(chosen));
  return (
    <Dialog title={title} confirm={{ label: t("OK"), callback: choose }} onCancel={onCancel}>
      <TimeWheel value={chosen} onChange={setChosen} />
    </Dialog>
  );
}

interface PopUpListProps {
  title: string;
  datas: readonly { label: string; icon?: string }[];
  selectedIndex: number;
  callback: (index: number) => void;
  onCancel: () => void;
}

export function PopUpList({ title, datas, selectedIndex, callback, onCancel }: PopUpListProps) {
  const { theme } = useTheme();
  const color = theme.body_color_text;
  return (
    <Dialog title={title} onCancel={onCancel}>
      <View role="radiogroup" accessibilityLabel={title}>
        {datas.map(({ label, icon }, index) => (
          <PressArea
            key={label}
            onPress={() => callback(index)}
            role="radio"
            aria-checked={index === selectedIndex}
            style={[styles.item, { borderBottomColor: theme.divider_on_body }]}
          >
            {icon && <PureIconRender img={icon} size={22} fill={color} />}
            <Text style={[styles.label, { color }, index === selectedIndex && styles.selected]}>
              {capitalise(label)}
            </Text>
          </PressArea>
        ))}
      </View>
    </Dialog>
  );
}

interface AddRangeDialogProps extends RangeFieldsProps {
  onAdd: () => void;
  onCancel: () => void;
}

export function AddRangeDialog({ onAdd, onCancel, ...fields }: AddRangeDialogProps) {
  const { t } = useTranslation();
  return (
    <Dialog
      title={t("scenarios:HEATER_PROGRAM_ADD_RANGE")}
      confirm={{ label: t("ADD"), callback: onAdd }}
      onCancel={onCancel}
    >
      <RangeFields {...fields} />
    </Dialog>
  );
}

const styles = StyleSheet.create({
  title: { marginBottom: space.m },
  item: { flexDirection: "row", alignItems: "center", gap: space.m, minHeight: 48, borderBottomWidth: 1 },
  label: { flex: 1, fontSize: fontSizes.label },
  selected: { fontWeight: "bold" },
});

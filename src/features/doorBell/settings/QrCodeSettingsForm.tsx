import { useRef, useState } from "react";
import { useTranslation } from "react-i18next";
import { StyleSheet, View } from "react-native";
import type { RouteTaking } from "@/shell/navigation/routes";
import { useStep } from "@/shell/navigation/useStep";
import { Text, useTheme } from "@/theme";
import { EditFieldSheet, HR, MultiPurposeLine, MyBottomSheet, type SheetHandle } from "@/ui";
import type { BellForm } from "../bellSetup";
import type { QrObject } from "../useQrObject";
import { GateBottomSheetContent } from "./GateBottomSheetContent";

const labels = {
  object: "INPUT_OBJECT_LABEL",
  family_name: "INPUT_NAME_LABEL",
  comment: "INPUT_EXTRA_LABEL",
} as const;

type Field = keyof typeof labels;
const fields = Object.keys(labels) as Field[];

interface QrCodeSettingsFormProps {
  bell: QrObject;
  /** What the door bell's record says. */
  stored: Record<Field, string>;
  save: (values: BellForm) => Promise<boolean>;
}

export function QrCodeSettingsForm({ bell, stored, save }: QrCodeSettingsFormProps) {
  const { t } = useTranslation("qrbasic");
  const { theme } = useTheme();
  const { goTo } = useStep();
  const gateSheet = useRef<SheetHandle>(null);
  /** Shown while they are on their way; then the record speaks again, whatever became of them. */
  const [wishes, setWishes] = useState<Partial<Record<Field, string>>>({});
  const saving = useRef(0);

  const values = { ...stored, ...wishes };
  const change = async (text: string, field: Field) => {
    const wished = { ...values, [field]: text };
    setWishes(wished);
    saving.current += 1;
    await save(wished);
    saving.current -= 1;
    if (saving.current === 0) setWishes({});
  };
  const line = { fullTouchable: true, titleStyle: styles.title, bottomLineColor: theme.neutral_light };
  const open = (route: RouteTaking<undefined>) => () => goTo(route);
  const modifyGate = () => gateSheet.current?.present();

  return (
    <View>
      {fields.map((field) => (
        <View key={field}>
          <EditFieldSheet
            id={field}
            title={t(labels[field])}
            placeholder={t(labels[field])}
            value={values[field]}
            onValidate={change}
          />
          <HR color={theme.neutral_light} />
        </View>
      ))}
      <MultiPurposeLine
        {...line}
        title={t("EXTRA_QR_TITLE")}
        subTitle={t("EXTRA_QR_BODY")}
        actionType="navigate"
        callback={open("QrextraScreen")}
      />
      <MultiPurposeLine
        {...line}
        title={t("SETTINGS_GATE_BUTTON")}
        subTitle={bell.gateName}
        rightIcon={<Text style={styles.modify}>{t("translation:MODIFY")}</Text>}
        callback={modifyGate}
      />
      <MultiPurposeLine
        {...line}
        noBottomLine
        title={t("SUBSCRIPTION")}
        actionType="navigate"
        callback={open("Subscription")}
      />
      <MyBottomSheet title={t("SETTINGS_GATE_BUTTON")} myRef={gateSheet}>
        <GateBottomSheetContent
          gates={bell.gates}
          onClose={() => gateSheet.current?.dismiss()}
          onChoice={(gate) => save({ gate })}
        />
      </MyBottomSheet>
    </View>
  );
}

const styles = StyleSheet.create({ title: { fontWeight: "bold" }, modify: { fontSize: 16 } });

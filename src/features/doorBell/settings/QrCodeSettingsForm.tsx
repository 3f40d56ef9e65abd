import { useRef } from "react";
import { useTranslation } from "react-i18next";
import { StyleSheet, View } from "react-native";
import type { StatusDictionary } from "@/records/types";
import type { RouteTaking } from "@/shell/navigation/routes";
import { useStep } from "@/shell/navigation/useStep";
import { fontSizes, space, Text, useTheme } from "@/theme";
import { EditFieldSheet, HR, MultiPurposeLine, MyBottomSheet, type SheetHandle } from "@/ui";
import type { QrObject } from "../useQrObject";
import { GateBottomSheetContent } from "./GateBottomSheetContent";

const labels = {
  object: "INPUT_OBJECT_LABEL",
  family_name: "INPUT_NAME_LABEL",
  comment: "INPUT_EXTRA_LABEL",
} as const;

const fields = Object.keys(labels) as (keyof typeof labels)[];

export function QrCodeSettingsForm({ bell }: { bell: QrObject }) {
  const { t } = useTranslation("qrbasic");
  const { theme } = useTheme();
  const { goTo } = useStep();
  const gateSheet = useRef<SheetHandle>(null);
  const { name, statuses, updateSettings } = bell;
  const values: StatusDictionary = { ...statuses, object: name };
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
            value={String(values[field] ?? "")}
            mayBeEmpty={field === "comment"}
            onValidate={(text) => updateSettings({ [field]: text })}
          />
          <HR color={theme.neutral_light} style={styles.line} />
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
          onChoice={(gate) => updateSettings({ gate })}
        />
      </MyBottomSheet>
    </View>
  );
}

const styles = StyleSheet.create({
  title: { fontWeight: "bold" },
  modify: { fontSize: fontSizes.label },
  line: { marginTop: space.m },
});

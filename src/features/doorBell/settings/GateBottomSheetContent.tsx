import { useState } from "react";
import { useTranslation } from "react-i18next";
import { StyleSheet, View } from "react-native";
import type { AnyId } from "@/records/types";
import { space } from "@/theme";
import { Answers, Button, H3, useOnceDrawn } from "@/ui";

interface GateBottomSheetContentProps {
  gates: { label: string; value: AnyId | undefined }[];
  onClose: () => void;
  onChoice: (gate: string) => void;
}

const NO_GATE = "-1";

/** Which gate a door bell's calls can open. */
export function GateBottomSheetContent({ gates, onClose, onChoice }: GateBottomSheetContentProps) {
  const { t } = useTranslation("qrbasic");
  const [chosen, setChosen] = useState<AnyId | undefined>();
  // Answers are told apart by their positions, so the list must not change while the sheet is open.
  const [answers] = useState(() => [...gates, { label: t("NO_GATE_BUTTON"), value: NO_GATE }]);
  const link = useOnceDrawn(() => {
    onChoice(String(chosen));
    onClose();
  });
  return (
    <View style={styles.content}>
      <H3 style={styles.question}>{t("SETTINGS_GATE_SELECT_TITLE")}</H3>
      <Answers datas={{ answers }} onAnswerSelect={setChosen} />
      <View style={styles.buttons}>
        <View style={styles.half}>
          <Button altStyle noBorder title="annuler" onPress={onClose} />
        </View>
        <View style={styles.half}>
          <Button title="modifier" disabled={chosen === undefined} onPress={link} />
        </View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  content: { padding: space.xl },
  question: { marginBottom: space.xl },
  buttons: { flexDirection: "row", gap: space.s, marginTop: space.s },
  half: { flex: 1 },
});

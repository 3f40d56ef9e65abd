import { useState } from "react";
import { useTranslation } from "react-i18next";
import { StyleSheet, View } from "react-native";
import { Button, P, SettingsBody, SettingsLine, Waiting } from "@/ui";
import { hasTwoLeaves, isSliding } from "../motorConfig";
import { SliderLine } from "./SliderLine";
import { tellNotTaken } from "./tellNotTaken";
import type { BoardSettingsView } from "./useBoardSettings";
import { useConfirmLearning } from "./useConfirmLearning";

/** New values by setting, which wait to be saved together. */
export type PendingChanges = Readonly<Record<string, number>>;

interface MotorPageProps {
  board: BoardSettingsView;
  pending: PendingChanges;
  setPending: (pending: PendingChanges) => void;
  learn: () => void;
}

/** How the motors drive the gate. After each change here the gate learns its way again. */
export function MotorPage({ board, pending, setPending, learn }: MotorPageProps) {
  const { t } = useTranslation("motor");
  const confirmLearning = useConfirmLearning();
  const [isSaving, setSaving] = useState(false);
  const { model, told, shown, choicesOf, change, changeTogether, readAgain } = board;

  const choose = (setting: string, value: number) => {
    const { [setting]: _, ...others } = pending;
    setPending(value === Number(told(setting)) ? others : { ...others, [setting]: value });
  };
  const save = async () => {
    setSaving(true);
    const isSaved = await changeTogether(pending).then(
      () => true,
      () => false,
    );
    setSaving(false);
    readAgain();
    if (isSaved) learn();
    else tellNotTaken();
  };

  const isSingle = Number(shown("GATE_TYPE")) === 1;
  const acceptSingleGateChange = async () => {
    const outcome = await change("GATE_TYPE", isSingle ? 0 : 1);
    if (outcome === "taken") learn();
    else tellNotTaken();
  };

  const slider = (id: string, name: string) => (
    <SliderLine
      id={id}
      title={t(`ADVANCED_PARAMETERS_${name}`)}
      description={t(`ADVANCED_PARAMETERS_${name}_DESCRIPTION`)}
      steps={choicesOf(id)}
      status={pending[id] ?? told(id)}
      onComplete={choose}
    />
  );
  const hasChanges = Object.keys(pending).length > 0;
  return (
    <SettingsBody>
      <P>{t("ADVANCED_PARAMETERS_MOTOR_DESCRIPTION")}</P>
      {hasTwoLeaves(model) && (
        <SettingsLine
          title={t("ADVANCED_PARAMETERS_SINGLE_WING")}
          subTitle={t("ADVANCED_PARAMETERS_SINGLE_WING_SUBTITLE")}
          actionType="switch"
          value={isSingle}
          callback={() => confirmLearning(acceptSingleGateChange)}
        />
      )}
      {slider("MOTOR_STRENGTH", "STRENGTH")}
      {slider("MOTOR_SPEED_MAX", "SPEED")}
      {slider("ACCELERATION", "ACCELERATION")}
      {isSliding(model) && slider("DECELERATION", "DECELERATION")}
      {slider("STOPS_TOLERANCE", "STOP_TOLERANCE")}
      <View style={styles.save}>
        {isSaving ? (
          <Waiting />
        ) : (
          <Button
            title={t("translation:SAVE")}
            disabled={!hasChanges}
            onPress={() => confirmLearning(save)}
          />
        )}
      </View>
    </SettingsBody>
  );
}

const styles = StyleSheet.create({ save: { marginTop: 24, minHeight: 44 } });
